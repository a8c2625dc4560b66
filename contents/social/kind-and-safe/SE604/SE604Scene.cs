using Tovana.Contents.Social.SE420;

namespace Tovana.Contents.Social.SE604;

/// <summary>Vezo is cross, and has five ideas. The child says which of them are good.</summary>
public sealed class SE604Scene : SE420Scene
{
    protected override SkeletonData Hero => Cast.Vezo;

    protected override (Backdrop Place, string Hello, Picture? Bubble, Mood Mood) Intro =>
        (Backdrops.Classroom, SE604_SoundKey.narr_0, On(Colors.Yellow).Thing(Scribbled, 0, 300).ToPicture(), Mood.Angry);

    protected override float SecondsToAnswers => 2.6f;

    protected override (string Yes, string No, string Both) Answers => (SE604_SoundKey.yes, SE604_SoundKey.no, SE604_SoundKey.narr_10);

    protected override int Explained => 2;

    protected override float SlideSeconds => 0.5f;

    protected override IEnumerable<Idea> Ideas =>
    [
        new(Backdrops.Classroom, SE604_SoundKey.narr_5, false, SE604_SoundKey.yes_5, SE604_SoundKey.narr_12,
            On(Colors.Yellow).Thing("framed picture", 10, 150, 60).Friend(Hero, -120, Mood.Angry, "push", dress: static vezo => vezo.Hold(Pictures.Get("crayon"), 90)).Friend(Cast.Komi, 150, Mood.Sad, looksLeft: true)) { Mood = Mood.Angry },
        new(Backdrops.ToyRoom, SE604_SoundKey.narr_6, true, SE604_SoundKey.no_6, SE604_SoundKey.narr_13,
            Crayons(On(Colors.Blue)).Friend(Guests.Get("girl"), 120, Mood.Sad, looksLeft: true),
            Crayons(On(Colors.Blue)).Friend(Hero, -150, doing: "dig").Friend(Guests.Get("girl"), 150, Mood.Sad, "dig", looksLeft: true)),
        new(Backdrops.Park.In(Season.Spring), SE604_SoundKey.narr_7, false, SE604_SoundKey.yes_7, SE604_SoundKey.narr_14,
            On(Colors.Green).Friend(Hero, -110, doing: "shout").Friend(Cast.Dozo, 110, Mood.Surprised)) { Throbs = (Pictures.Get("collision"), new(20, 40)) },
        new(Backdrops.Kitchen, SE604_SoundKey.narr_8, false, SE604_SoundKey.yes_8, SE604_SoundKey.narr_15,
            On(Colors.Pink).Thing("plate", 40, 70, 10).Thing("shortcake", 40, 130, 40).Friend(Hero, -120, Mood.Glad, "give", 0.5f).Friend(Cast.Dodu, 185, Mood.Sad, looksLeft: true, size: 0.8f)),
        new(Backdrops.Playground, SE604_SoundKey.narr_9, true, SE604_SoundKey.no_9, SE604_SoundKey.narr_16,
            On(Colors.Orange).Thing("playground slide", 60, 260).Friend(Cast.Vovev, 165, Mood.Glad, "sit", size: 0.8f).Friend(Hero, -170)),
    ];

    private static StoryPicture Crayons(StoryPicture picture)
    {
        foreach (var (i, color) in new[] { Colors.Red, Colors.Blue, Colors.Yellow, Colors.Green }.Index())
            picture = picture.Thing(Things.Crayon(color), -60 + (i * 42), 70, i % 2 * 14);
        return picture;
    }

    /// <summary>A house that somebody else has painted over.</summary>
    public static Picture Scribbled { get; } = Picture.Draw("scribbled picture", 380, 300, static p =>
    {
        p.Solid(Craft.Box(0, 0, 370, 290, 10), Color.White, 6);
        p.Draw(Pictures.Get("house"), Rect.Around(new(-50, -30), new(190)));
        p.Draw(Pictures.Get("sun"), Rect.Around(new(120, 85), new(84)));
        p.Stroke(Shape.Draw(static o => o.Move(-150, 60).Line(-60, -90).Line(-20, 90).Line(40, -100).Line(80, 70).Line(140, -80)), Colors.Red, 16);
    });
}
