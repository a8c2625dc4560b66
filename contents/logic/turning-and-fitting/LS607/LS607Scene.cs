namespace Tovana.Contents.Logic.LS607;

/// <summary>Somebody has turned five photos on their wall.</summary>
public sealed class LS607Scene : PhotoScene
{
    private static readonly PhotoLook
        s_bird = new(Backdrops.Beach, new Sitter(Cast.Vezo)),
        s_girl = new(Backdrops.Park.In(Season.Autumn), new Sitter(Guests.Get("girl"), Thing: "balloon")),
        s_bear = new(Backdrops.SnowField, new Sitter(Cast.Rudov, Thing: "lollipop", Pose: "greeting")),
        s_friends = new(Backdrops.Playground, new Sitter(Cast.Bimo, -110), new Sitter(Cast.Dozo, 110)),
        s_castle = new(Backdrops.Castle, new Sitter(Cast.Komi, -110, "star"), new Sitter(Cast.Vovev, 110));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        var gallery = Gallery.Add(scene.Share.Node, Cast.Zerodavi, Color.Rgb(0xF9E2B8), Color.Rgb(0xB9794A));
        Hang<LS607_Stage, TurnedPhoto>(scene, gallery,
            new(s_bird, Colors.Red, 180, 1, LS607_SoundKey.intro1, LS607_SoundKey.cheer_0,
                (new(Backdrops.Beach, new Sitter(Cast.Dodu)), LS607_SoundKey.fail_0)),
            new(s_girl, Colors.Blue, 90, 0, LS607_SoundKey.ask_1, LS607_SoundKey.cheer_1,
                (s_girl with { Sitters = [new(Guests.Get("girl"), Thing: "umbrella")] }, LS607_SoundKey.fail_1_0),
                (s_girl with { Sitters = [new(Guests.Get("boy"), Thing: "balloon")] }, LS607_SoundKey.fail_1_1)),
            new(s_bear, Colors.Green, 180, 1, LS607_SoundKey.ask_2, LS607_SoundKey.cheer_2,
                (s_bear with { IsFlipped = true }, LS607_SoundKey.fail_2_0),
                (s_bear with { Sitters = [new(Cast.Rudov, Thing: "red apple", Pose: "greeting")] }, LS607_SoundKey.fail_2_1)),
            new(s_friends, Colors.Purple, -90, 2, LS607_SoundKey.ask_3, LS607_SoundKey.cheer_3,
                (s_friends with { Sitters = [new(Cast.Dozo, -110), new(Cast.Bimo, 110)] }, LS607_SoundKey.fail_3_0),
                (s_friends with { Sitters = [new(Cast.Bimo, -110), new(Cast.Vezez, 110)] }, LS607_SoundKey.fail_3_1)),
            new(s_castle, Colors.Orange, 180, 0, LS607_SoundKey.ask_4, LS607_SoundKey.cheer_4,
                (s_castle with { IsFlipped = true }, LS607_SoundKey.fail_4_0),
                (s_castle with { Sitters = [new(Cast.Komi, -110), new(Cast.Vovev, 110, "star")] }, LS607_SoundKey.fail_4_1)));
    }
}
