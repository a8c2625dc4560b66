namespace Tovana.Contents.Logic.LR402;

/// <summary>Through the snow over blocks of ice, on which three pictures take turns.</summary>
[SoundsOf(typeof(OnlyShown))]
public sealed class LR402Scene : Lecture
{
    private const float Ground = -260, BlockSize = 138;

    private static readonly HopSounds s_sounds = new(
        LR402_SoundKey.lm403_01_walking, LR402_SoundKey.lr402_05_blink, LR402_SoundKey.mo523_01_smalldrop, LR402_SoundKey.ld401_03_fail,
        LR402_SoundKey.ld409_03_success_02, "", LR402_SoundKey.lr402_06_success, LR402_SoundKey.ld407_02_boom, LR402_SoundKey.kr_m_mn_08_3);

    protected override void Build() => HopScene.Build(Code, s_sounds, LR402_SoundKey.kr_l_2na_16,
    [
        Round(0, Backdrops.SnowField, ["snowflake", "star", "red heart"], 5, Pictures.Get("hiking boot"), LR402_SoundKey.row_0, LR402_SoundKey.hint_0, LR402_SoundKey.boots),
        Round(1, Backdrops.Mountainside.In(Season.Winter), ["penguin", "fish", "whale"], 4, Pictures.Get("coat").Tint(Colors.Red), LR402_SoundKey.row_1, LR402_SoundKey.hint_1, LR402_SoundKey.jacket),
        Round(2, Backdrops.Pasture.In(Season.Winter), ["gloves", "socks", "scarf"], 3, Pictures.Get("jeans"), LR402_SoundKey.row_2, LR402_SoundKey.hint_2, LR402_SoundKey.trousers),
        Round(3, Backdrops.SnowField.At(Daytime.Evening), ["sun", "rainbow", "moon"], 5, Hats.Woolly, LR402_SoundKey.row_3, LR402_SoundKey.hint_3, LR402_SoundKey.hat),
        Round(4, Backdrops.Mountainside.In(Season.Winter).At(Daytime.Night), ["evergreen tree", "mushroom", "chestnut"], 4, Pictures.Get("umbrella"), LR402_SoundKey.row_4, LR402_SoundKey.hint_4, LR402_SoundKey.umbrella) with { Held = Explorer.OpenUmbrella },
    ], Ground + (BlockSize / 2), Ground, startsAfter: 1, choicesStay: 1);

    private static HopRound Round(int things, Backdrop where, string[] kinds, int gap, Picture gift, string told, string hint, string thanks)
    {
        var blocks = Array.ConvertAll(kinds, static kind => new HopTile(kind, Block(kind), BlockSize, (BlockSize / 2) - 8));
        return new(where, [.. blocks, .. blocks], gap, [.. blocks.Where((_, i) => i != gap % blocks.Length)], (Explorer.With(things), Explorer.With(things + 1)), gift, told, hint, thanks);
    }

    private static Picture Block(string kind) => Picture.Draw($"block of ice with {kind}", 200, 200, p =>
    {
        var ice = Color.Rgb(0x8CCBEF);
        p.Solid(Shape.Box(new(-98, -98, 196, 196), 30), ice, 14);
        p.Fill(Shape.Box(new(-76, -72, 152, 146), 22), Color.Rgb(0xEAF7FF));
        p.Draw(Pictures.Get(kind), new(-62, -60, 124, 124));
    });
}
