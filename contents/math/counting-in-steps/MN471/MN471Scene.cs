namespace Tovana.Contents.Math.MN471;

/// <summary>Four to ten socks and shoes that look for their partners.</summary>
public sealed class MN471Scene : PairsScene
{
    /// <summary>It stands flat on its sole, toe and all.</summary>
    private static readonly Picture s_trainer = Picture.Draw("trainer", 100, 100, static p =>
        p.At(Craft.Turned(-5, -29, 38, 0.92f), static p => p.Draw(Pictures.Get("running-shoe"), Rect.Around(default, new(100)))));

    private static readonly (int Count, Picture Thing, Backdrop Where, Color Color, string[] Opening, string Closing)[] s_rounds =
    [
        (4, Wear.Sock(Colors.Red), Backdrops.Garden.In(Season.Spring), Colors.Yellow, [MN471_SoundKey.kr_mn471_na3_01, MN471_SoundKey.kr_mn471_na3_02], MN471_SoundKey.kr_mn471_na3_04),
        (5, s_trainer, Backdrops.Playground, Colors.Orange, [MN471_SoundKey.kr_mn471_na3_05], MN471_SoundKey.kr_mn471_na3_08),
        (6, Pictures.Get("roller-skate"), Backdrops.PlayStreet, Colors.Pink, [MN471_SoundKey.kr_mn471_na3_09], MN471_SoundKey.kr_mn471_na3_10),
        (7, Pictures.Get("ice-skate"), Backdrops.SnowField, Colors.Blue, [MN471_SoundKey.kr_mn471_na3_11], MN471_SoundKey.kr_mn471_na3_12),
        (8, Pictures.Get("hiking-boot"), Backdrops.Mountainside.In(Season.Autumn), Colors.Green, [MN471_SoundKey.kr_mn471_na3_11_05], MN471_SoundKey.kr_mn471_na3_13),
        (9, Pictures.Get("high-heeled-shoe"), Backdrops.DressingRoom, Colors.Purple, [MN471_SoundKey.kr_mn471_na3_11_06], MN471_SoundKey.kr_mn471_na3_14),
        (10, Wear.Sock(Colors.Green), Backdrops.Bathroom, Colors.Yellow, [MN471_SoundKey.kr_mn471_na3_11_07], MN471_SoundKey.kr_mn471_na3_15),
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF7D7B5));
        foreach (var round in s_rounds)
            scene.Stage<PairStage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.opening, stage.closing) = (round.Opening, round.Closing);
                Fill(stage, round.Count, round.Thing, round.Color, round.Thing.Name.StartsWith("sock", StringComparison.Ordinal) ? Hold.Lines : Hold.Boards);
            });
    }
}
