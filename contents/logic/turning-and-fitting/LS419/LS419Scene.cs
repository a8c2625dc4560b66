namespace Tovana.Contents.Logic.LS419;

/// <summary>Five torn photos, for whose gaps there are four halves each.</summary>
public sealed class LS419Scene : PhotoScene
{
    private static readonly PhotoLook
        s_dozo = new(Backdrops.Meadow, new Sitter(Cast.Dozo)),
        s_grandma = new(Backdrops.Garden, new Sitter(Guests.Get("grandmother"))),
        s_fox = new(Backdrops.Beach, new Sitter(Cast.Vezez, Thing: "soccer ball")),
        s_bimo = new(Backdrops.SnowField, new Sitter(Cast.Bimo)),
        s_cat = new(Backdrops.Castle, new Sitter(Cast.Komi, Thing: "balloon"));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        var gallery = Gallery.Add(scene.Share.Node, Cast.Dodu, Color.Rgb(0xBFE0EE), Color.Rgb(0x7C8FB5));
        Hang<LS419_Stage, HalvedPhoto>(scene, gallery,
            new(s_dozo, Colors.Orange, 0, 2, LS419_SoundKey.intro1, LS419_SoundKey.cheer_0,
                (With(s_dozo, Cast.Rudov), LS419_SoundKey.fail_0_0), (With(s_dozo, Cast.Vezo), LS419_SoundKey.fail_0_1), (With(s_dozo, Cast.Vovev), LS419_SoundKey.fail_0_2)),
            new(s_grandma, Colors.Red, 0, 0, LS419_SoundKey.ask_1, LS419_SoundKey.cheer_1,
                (With(s_grandma, Guests.Get("grandfather")), LS419_SoundKey.fail_1_0), (With(s_grandma, Guests.Get("girl")), LS419_SoundKey.fail_1_1), (With(s_grandma, Guests.Get("boy")), LS419_SoundKey.fail_1_2)),
            new(s_fox, Colors.Green, 0, 3, LS419_SoundKey.ask_2, LS419_SoundKey.cheer_2,
                (With(s_fox, Cast.Komi, "soccer ball"), LS419_SoundKey.fail_2_0), (With(s_fox, Cast.Dodu, "soccer ball"), LS419_SoundKey.fail_2_1), (With(s_fox, Cast.Rudov, "soccer ball"), LS419_SoundKey.fail_2_2)),
            new(s_bimo, Colors.Purple, 0, 1, LS419_SoundKey.ask_3, LS419_SoundKey.cheer_3,
                (s_bimo with { Where = Backdrops.Beach }, LS419_SoundKey.fail_3_0), (s_bimo with { Where = Backdrops.Meadow.At(Daytime.Night) }, LS419_SoundKey.fail_3_1), (s_bimo with { Where = Backdrops.Park.In(Season.Autumn) }, LS419_SoundKey.fail_3_2)),
            new(s_cat, Colors.Yellow, 0, 2, LS419_SoundKey.ask_4, LS419_SoundKey.cheer_4,
                (s_cat with { IsFlipped = true }, LS419_SoundKey.fail_4_0), (With(s_cat, Cast.Vezez, "balloon"), LS419_SoundKey.fail_4_1), (s_cat with { Where = Backdrops.SnowField }, LS419_SoundKey.fail_4_2)));
    }

    /// <summary>The same photo of somebody else.</summary>
    private static PhotoLook With(PhotoLook look, SkeletonData who, string? thing = null) => look with { Sitters = [new(who, Thing: thing)] };
}
