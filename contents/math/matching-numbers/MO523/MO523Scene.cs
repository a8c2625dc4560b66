using Tovana.Contents.Math.MO523.Scripts;

namespace Tovana.Contents.Math.MO523;

/// <summary>Six toys on musical boxes with a number; each needs the key that makes ten.</summary>
public sealed class MO523Scene : Lecture
{
    private const int Ten = 10;
    private const float BoxY = -180, ToyWidth = 560, KeysY = -415, KeysApart = 420, HoleX = 165;

    private static readonly (SkeletonData Toy, float Height, Backdrop Place, uint Box, int Has, int[] Keys, string Voice, float Moves, bool Flies)[] s_toys =
    [
        (Guests.Get("robot"), 430, Backdrops.ToyRoom, 0x4FA3E0, 7, [5, 3], MO523_SoundKey.mo523_10_robotsuccess01, 2.33f, false),
        (Animals.Get("dinosaur"), 430, Backdrops.DinosaurLand, 0xE86A8C, 2, [8, 1], MO523_SoundKey.mo523_10_robotsuccess02, 2.33f, false),
        (Animals.Get("elephant"), 410, Backdrops.AmusementPark, 0x5DBE7A, 6, [4, 7], MO523_SoundKey.mo523_10_robotsuccess01, 2.33f, false),
        (Vehicles.Get("airplane"), 430, Backdrops.Meadow, 0xF0883A, 1, [6, 9], MO523_SoundKey.mo523_12_propeller, 3.73f, true),
        (Vehicles.Get("rocket"), 430, Backdrops.Space, 0x8E7BE0, 5, [2, 5], MO523_SoundKey.mo523_13_spaceship, 3.13f, true),
        (Animals.Get("butterfly"), 300, Backdrops.FairyLand, 0x3DB0A6, 3, [7, 4], MO523_SoundKey.mo523_14_butterfly, 3.33f, false),
    ];

    public override IEnumerable<string> Sums => s_toys.Select(static toy => Sum(toy.Has));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF6D6A8));
        foreach (var (toy, i) in s_toys.Select(static (toy, i) => (toy, i)))
            scene.Stage<MO523_Stage>(stage =>
            {
                toy.Place.AddTo(stage.Node);
                (stage.task, stage.sum, stage.voice, stage.moveSeconds, stage.flies) = (MO523_SoundKey.Task[i], Sum(toy.Has), toy.Voice, toy.Moves, toy.Flies);
                // The heavy one and those that fly only rattle.
                stage.failure = i < 2 ? MO523_SoundKey.mo523_09_robotfail : MO523_SoundKey.mo523_11_flyfail;
                stage.askedSum = $"{toy.Has} + ? = {Ten}";
                var size = MathF.Min(toy.Height / toy.Toy.Bounds.Height, ToyWidth / toy.Toy.Bounds.Width);
                stage.stageCharacter = stage.Node.Figure(toy.Toy, new(0, BoxY + 92), size, order: 10);
                var box = stage.Node.Picture(Box(Color.Rgb(toy.Box)), new(0, BoxY), 210, order: 12).Node;
                box.Area(new(760, 620), new(0, 200));
                stage.firstResult = box.Picture(s_plate, new(-HoleX, 0), order: 13).Node;
                stage.firstResult.Words($"{toy.Has}", new(0, 2), 110, Colors.Ink, order: 14);
                stage.quizBounding = box.Picture(s_hole, new(HoleX, 0), order: 13).Node;
                stage.quizBounding.Words("?", new(0, 2), 100, Color.White, order: 14);
                stage.vesselQuiz = box.Add<DropPlace>(static place => place.Spot = static _ => new(HoleX, 0));
                var bubble = Things.SpeechBubble(240, 200);
                stage.numberTotal10 = stage.Node.Picture(bubble, new(440, 190), order: 30).Node;
                stage.numberTotal10.Words($"{Ten}", new(0, 4), 120, Color.Rgb(0xE8503A), order: 31);
                stage.dragUnits = [.. toy.Keys.Zip(Arrange.Row(toy.Keys.Length, KeysApart).ExShuffle(), (number, at) => Key(stage.Node, number, at + new Vector2(0, KeysY)))];
                stage.right = stage.dragUnits[Array.IndexOf(toy.Keys, Ten - toy.Has)];
                stage.successParticle = stage.Node.Effect(Particles.Notes, order: 60);
            });
    }

    private static string Sum(int has) => $"{has} + {Ten - has} = {Ten}";

    private static LoosePiece Key(Node stage, int number, Vector2 at)
    {
        var node = stage.Picture(s_key, at, order: 40).Node;
        node.Name = $"key {number}";
        node.Area(new(290, 170));
        node.Words($"{number}", new(0, 2), 104, Colors.Ink, order: 41);
        return node.Add<LoosePiece>();
    }

    private static Picture Box(Color color) => Picture.Draw($"musical box {color}", 720, 210, p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -6), new(716, 196)), 40), color.Darker(0.28f));
        p.Fill(Shape.Box(Rect.Around(new(0, 4), new(716, 184)), 38), color);
        p.Fill(Shape.Box(Rect.Around(new(0, 88), new(620, 26)), 13), Color.Rgb(0xFFE9B0));
    });

    private static readonly Picture s_plate = Picture.Draw("number of a box", 160, 160, static p => p.Fill(Shape.Box(Rect.Around(default, new(150, 140)), 34), Color.Rgb(0xFFFDF4)));

    private static readonly Picture s_hole = Picture.Draw("keyhole of a box", 160, 160, static p =>
    {
        p.Fill(Shape.Circle(74), Color.Rgb(0xFFE9B0));
        p.Fill(Shape.Circle(62), Color.Rgb(0x4A4260));
    });

    /// <summary>Seen from the front: two wings to turn it by.</summary>
    private static readonly Picture s_key = Picture.Draw("key of a toy", 290, 160, static p =>
    {
        var gold = Color.Rgb(0xF2B632);
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Shape.Circle(new(side * 92, -3), 50), gold.Darker(0.25f));
            p.Fill(Shape.Circle(new(side * 92, 2), 48), gold);
            p.Fill(Shape.Circle(new(side * 104, 0), 20), gold.Darker(0.35f));
        }
        p.Fill(Shape.Circle(new(0, -3), 77), gold.Darker(0.25f));
        p.Fill(Shape.Circle(new(0, 2), 75), gold);
        p.Fill(Shape.Circle(new(0, 1), 60), Color.Rgb(0xFFFDF4));
    });
}
