using Tovana.Contents.Math.MO512.Script;

namespace Tovana.Contents.Math.MO512;

/// <summary>Five ants live in a hill. On four evenings some of them are late.</summary>
public sealed class MO512Scene : Lecture
{
    private const float AntWidth = 160, BallY = -425, SignY = 18, SignSize = 110;

    private static readonly (Backdrop Where, int Missing, string Task)[] s_evenings =
    [
        (Backdrops.Mountainside.At(Daytime.Evening), 2, MO512_SoundKey.kr_m_na_335_1),
        (Backdrops.Park.In(Season.Summer).At(Daytime.Night), 3, MO512_SoundKey.Three),
        (Backdrops.Orchard.In(Season.Autumn).At(Daytime.Evening), 1, MO512_SoundKey.One),
        (Backdrops.SnowField.At(Daytime.Night), 4, MO512_SoundKey.Four),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, AntHill.Places);

    public override IEnumerable<string> Sums => s_evenings.Select(static evening => $"{evening.Missing} + {AntHill.Places - evening.Missing} = {AntHill.Places}");

    protected override void Build()
    {
        var scene = new LectureScene<MO512_Main, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xE5B98A));
        scene.Entry.intro = scene.Stage<MO512_Intro>(stage =>
        {
            AddHill(stage.Node, s_evenings[0].Where);
            stage.targetNum = Total(stage.Node);
            stage.ants = [.. Enumerable.Range(0, AntHill.Places).Select(i => AntPieces.Ant(stage.Node, new(-50 + (i * 170), AntHill.Grass), AntWidth))];
        });
        foreach (var (where, missing, task) in s_evenings)
            scene.Stage<MO512_Stage>(stage =>
            {
                AddHill(stage.Node, where);
                stage.task = task;
                stage.targetNum = Total(stage.Node);
                stage.leftAnts = [.. Enumerable.Range(0, missing).Select(i => AntPieces.Ant(stage.Node, new(-1450 - (i * 30), AntHill.Grass), AntWidth))];
                stage.rightAnts = [.. Enumerable.Range(missing, AntHill.Places - missing).Select(i => AntPieces.Ant(stage.Node, AntHill.Place(i), AntWidth))];
                stage.antsSilhouette = [.. Enumerable.Range(0, missing).Select(i => AntPieces.EmptyPlace(stage.Node, AntHill.Place(i)))];
                stage.leftNum = AntPieces.Sign(stage.Node, $"{missing}", Above(0, missing - 1), SignSize);
                stage.rightNum = AntPieces.Sign(stage.Node, $"{AntHill.Places - missing}", Above(missing, AntHill.Places - 1), SignSize);
                stage.question = AntPieces.Sign(stage.Node, "?", Above(0, missing - 1), SignSize);
                stage.askedSum = $"{AntHill.Places - missing} + ? = {AntHill.Places}";
                AntPieces.AddBalls(stage, [.. Enumerable.Range(1, AntHill.Places - 1)], missing, new(0, BallY));
                stage.homeButton = stage.buttons[AntHill.Places - missing - 1];
            });
    }

    private static void AddHill(Node stage, Backdrop where)
    {
        where.AddTo(stage);
        AntHill.AddTo(stage);
    }

    private static Node Total(Node stage) => AntPieces.Sign(stage, $"{AntHill.Places}", new(-180, AntHill.Grass + 130), 170);

    /// <summary>Between two places, above the ants.</summary>
    private static Vector2 Above(int first, int last) => new((AntHill.Place(first).X + AntHill.Place(last).X) / 2, SignY - 40);
}
