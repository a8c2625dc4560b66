using Tovana.Contents.Exp.E0461.Scripts;

namespace Tovana.Contents.Exp.E0461;

/// <summary>The yard before the barn in the morning, full of horses.</summary>
internal static class HorseYard
{
    private static readonly (string Look, Vector2 Feet)[] s_horses = [("black horse", new(-400, -330)), ("golden horse", new(-30, -300)), ("horse", new(-210, -470)), ("grey horse", new(250, -440))];

    public static void Fill(E0461_Stage04 stage)
    {
        Backdrops.FarmYard.AddTo(stage.Node);
        stage.Node.Figure(Cast.Dozo, new(430, -290), order: 5, height: 360);
        stage.Node.Figure(Cast.Bimo, new(600, -330), order: 6, height: 340);
        stage.horses = [.. s_horses.OrderByDescending(static horse => horse.Feet.Y).Select((horse, i) =>
            FarmAnimal.Add(stage.Node, FarmKind.Horse, horse.Feet, 1.35f, 10 + i, Animals.Get(horse.Look)).Node.Add<SweptAnimal>())];
    }
}
