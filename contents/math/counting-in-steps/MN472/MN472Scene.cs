namespace Tovana.Contents.Math.MN472;

/// <summary>Ten to fifteen things, most of which find their partners by themselves.</summary>
public sealed class MN472Scene : PairsScene
{
    private static readonly (int Count, Picture Thing, Hold Hold, Backdrop Where, Color Color, string[] Opening, string Closing)[] s_rounds =
    [
        (10, Wear.Mitten(Colors.Red), Hold.Lines, Backdrops.SnowField, Colors.Green, [MN472_SoundKey.kr_mn471_na3_01, MN472_SoundKey.kr_mn471_na3_05], MN472_SoundKey.kr_mn472_na3_01),
        (11, Pictures.Get("owl"), Hold.Boards, Backdrops.NightSky, Colors.Blue, [MN472_SoundKey.kr_mn471_na3_02], MN472_SoundKey.kr_mn472_na3_02),
        (12, Wear.Boot(Colors.Blue), Hold.Boards, Backdrops.HouseFront.In(Season.Autumn), Colors.Orange, [MN472_SoundKey.kr_mn471_na3_05_03], MN472_SoundKey.kr_mn472_na3_03),
        (13, Pictures.Get("parrot"), Hold.Boards, Backdrops.Beach, Colors.Purple, [MN472_SoundKey.kr_mn471_na3_02_04], MN472_SoundKey.kr_mn472_na3_04),
        (14, Pictures.Get("butterfly"), Hold.Air, Backdrops.Meadow.In(Season.Spring), Colors.Pink, [MN472_SoundKey.kr_mn471_na3_05_05], MN472_SoundKey.kr_mn472_na3_05),
        (15, Wear.Sock(Colors.Green), Hold.Lines, Backdrops.Space, Colors.Yellow, [MN472_SoundKey.kr_mn471_na3_02_06], MN472_SoundKey.kr_mn472_na3_06),
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xCFE3F2));
        foreach (var round in s_rounds)
            scene.Stage<PairStage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.opening, stage.closing) = (round.Opening, round.Closing);
                // Four or five are left for the child.
                stage.autoCount = (round.Count - 4) / 2 * 2;
                Fill(stage, round.Count, round.Thing, round.Color, round.Hold);
            });
    }
}
