using Tovana.Contents.Exp.E0461.Scripts;

namespace Tovana.Contents.Exp.E0461;

/// <summary>Three pens in the evening, and the animals that live there.</summary>
internal static class EveningPens
{
    private const int RoomInRow = 4;
    private const float PensY = -130, RowY = -490, RowApart = 330, AheadY = -330;

    public static void Fill(E0461_Stage11 stage)
    {
        stage.Node.Add<NextMark>();
        Backdrops.HillTop.In(Season.Summer).At(Daytime.Evening).AddTo(stage.Node);
        stage.hero = stage.Node.Figure(Guests.Get("farmer"), new(-234, -60), order: 5, height: 400);
        (stage.look, stage.question, stage.smile) = (E0461_SoundKey.kr_E0461_farm_5, E0461_SoundKey.kr_E0461_farm_1, E0461_SoundKey.kr_E0461_farm_4);
        (string WhyNot, string Welcome)[] lines =
        [
            (E0461_SoundKey.NotWithTheHens, E0461_SoundKey.kr_E0461_farm_3),
            (E0461_SoundKey.NotWithTheHorses, E0461_SoundKey.kr_E0461_farm_3_1),
            (E0461_SoundKey.NotWithTheSheep, E0461_SoundKey.kr_E0461_farm_3_2),
        ];
        var pens = Pens.Add(stage.Node, PensY, order: 10);
        stage.showHandGuideAtAppear = true;
        stage.row = [.. Arrange.Row(RoomInRow, RowApart).Select(static at => new Vector2(at.X, RowY))];
        foreach (var (i, pen) in pens.Index())
        {
            Node[] animals = [Animal(pen.Kind), Animal(pen.Kind)];
            stage.AddPlace(pen, lines[i].WhyNot, animals, FarmAnimal.Add(stage.Node, pen.Kind, new((i - 1) * RowApart, AheadY), order: 40).Node);
            foreach (var animal in animals)
                stage.remarks[animal] = lines[i].Welcome;
        }

        Node Animal(FarmKind kind) => FarmAnimal.Add(stage.Node, kind, default, order: 44).Node;
    }
}
