namespace Tovana.Contents.Math.MN607;

/// <summary>A fruit seller comes by with her cart, and wants one to five boxes. In each there are ten fruits.</summary>
public sealed class MN607Scene : Lecture
{
    /// <summary>In the orchard there are boxes of apples already, so there she wants pears.</summary>
    private static readonly (string Fruit, Backdrop Where, float Ground, string Task, string Result)[] s_rounds =
    [
        ("red-apple", Backdrops.FarmYard.In(Season.Autumn), -460, MN607_SoundKey.kr_m_na_157_01, MN607_SoundKey.kr_m_na_206_1),
        ("tangerine", Backdrops.Beach, -460, MN607_SoundKey.kr_m_na_158, MN607_SoundKey.kr_m_na_207_1),
        ("strawberry", Backdrops.Garden.In(Season.Spring), -460, MN607_SoundKey.kr_m_na_159, MN607_SoundKey.kr_m_na_208_1),
        ("pear", Backdrops.Orchard, -460, MN607_SoundKey.kr_m_na_160_01, MN607_SoundKey.kr_m_na_209_1),
        ("lemon", Backdrops.Meadow.At(Daytime.Evening), -460, MN607_SoundKey.kr_m_na_161, MN607_SoundKey.kr_m_na_210_1),
    ];

    /// <summary>Where the boxes wait, the nearest first.</summary>
    private static readonly Vector2[] s_places = [new(300, -420), new(572, -420), new(300, -294), new(572, -294), new(436, -168)];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 10);

    protected override void Build()
    {
        var scene = GameScene.Begin(Code, Color.Rgb(0xFFE08A));
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<MN607_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.task, stage.result) = (round.Task, round.Result);
                stage.murchant = MN607_Murchant.Add(stage.Node, i + 1, round.Ground);
                stage.boxs = [.. s_places.Take(i + 1).Select((place, n) => MN607_FruitBox.Add(stage.Node, round.Fruit, place, order: 40 - n))];
                stage.clearEffect = stage.Node.Effect(Particles.Clear, order: 90);
            });
    }
}
