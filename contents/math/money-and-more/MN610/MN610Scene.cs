namespace Tovana.Contents.Math.MN610;

/// <summary>Two piggy banks with one to five tens. Which has more?</summary>
public class MN610Scene : Lecture
{
    private const float PigX = 385;

    private static readonly Color[] s_colors = [Colors.Pink, Colors.Blue, Colors.Orange, Colors.Green, Colors.Purple, Colors.Red, Colors.Brown, Color.Rgb(0x35A79C)];

    /// <summary>What the two get, whoever is on the left, how one is asked, and what is said when one has found the richer one.</summary>
    protected sealed record Pair(int One, int Other, string Question, params string[] Results);

    protected virtual IReadOnlyList<Pair> Pairs => field ??=
    [
        new(10, 30, MN610_SoundKey.kr_m_na_167_01, MN610_SoundKey.kr_m_na_214_1),
        new(40, 20, MN610_SoundKey.kr_m_na_166, MN610_SoundKey.kr_m_na_213_1),
        new(30, 50, MN610_SoundKey.kr_m_na_166, MN610_SoundKey.kr_m_na_212_2),
        new(50, 40, MN610_SoundKey.kr_m_na_166, MN610_SoundKey.kr_m_na_216_1),
        new(20, 30, MN610_SoundKey.kr_m_na_166, MN610_SoundKey.kr_m_na_211_2),
    ];

    protected virtual Backdrop Where => Backdrops.Room;

    protected virtual Color Table => Color.Rgb(0xE8B98A);

    private bool HasOnes => Pairs.Any(static pair => pair.One % 10 + pair.Other % 10 > 0);

    /// <summary>Where there are only tens, they are larger.</summary>
    private float CoinSize => HasOnes ? 98 : 120;

    public override IEnumerable<int> Numbers => Pairs.SelectMany(static pair => MN610_Pig.Counting(pair.One).Concat(MN610_Pig.Counting(pair.Other))).Distinct();

    protected override void Build()
    {
        var scene = GameScene.Begin(Code, Color.Rgb(0xFFC9D6));
        scene.Share.LetDayPass(Where.AddTo(scene.Share.World));
        scene.Share.World.AddTabletop(Table, order: 10);
        foreach (var (i, pair) in Pairs.Index())
            scene.Stage<MN610_Stage>(stage =>
            {
                (stage.question, stage.results, stage.hasOnes) = (pair.Question, pair.Results, HasOnes);
                var savings = Game.Current.Random.Shuffle([pair.One, pair.Other]);
                stage.leftPig = MN610_Pig.Add(stage.Node, savings[0], s_colors[i % s_colors.Length], -PigX, CoinSize);
                stage.rightPig = MN610_Pig.Add(stage.Node, savings[1], s_colors[(i + 1) % s_colors.Length], PigX, CoinSize);
                stage.clearEffect = stage.Node.Effect(Particles.Stars with { Looks = [Things.Coin("")], Colors = [Color.White] }, order: 70);
            });
    }
}
