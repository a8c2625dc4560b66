namespace Tovana.Modules.Talks;

/// <summary>How words look on a card: a face, what the hands do, and a sign. The same words always look the same, whoever says them.</summary>
/// <param name="Color">Of the ground.</param>
/// <param name="Doing">The name of an animation.</param>
/// <param name="Moment">The moment of that animation, from 0 to 1.</param>
/// <param name="Sign">The name of a picture of what the words are about.</param>
public sealed record Gesture(Color Color, Mood Mood, string Doing, float Moment, string Sign)
{
    public const float Width = 252, Height = 172;

    private const float FigureSize = 0.54f, HeadRoom = 20, SignSize = 118;

    /// <summary>"May I join in?"</summary>
    public static Gesture JoinIn { get; } = new(Colors.Green, Mood.Glad, "greeting", 0.3f, "volleyball");

    /// <summary>"Thank you!"</summary>
    public static Gesture Thanks { get; } = new(Colors.Pink, Mood.Glad, "clear", 0.2f, "red heart");

    /// <summary>"I'm sorry."</summary>
    public static Gesture Sorry { get; } = new(Colors.Blue, Mood.Sad, "hold", 0, "mending heart");

    /// <summary>"Are you all right?"</summary>
    public static Gesture AllRight { get; } = new(Colors.Orange, Mood.Afraid, "talk", 0.3f, "adhesive bandage");

    /// <summary>"Let's play together!"</summary>
    public static Gesture Together { get; } = new(Colors.Yellow, Mood.Glad, "correct", 0.1f, "handshake");

    /// <summary>"Can you help me, please?"</summary>
    public static Gesture Help { get; } = new(Colors.Purple, Mood.Shy, "hold", 0, "raised hand");

    /// <summary>"You first!"</summary>
    public static Gesture YouFirst { get; } = new(Colors.Yellow, Mood.Glad, "give", 0.5f, "door");

    /// <summary>"Hello! I live next door."</summary>
    public static Gesture Hello { get; } = new(Colors.Yellow, Mood.Glad, "greeting", 0.3f, "house");

    /// <summary>"Good night!"</summary>
    public static Gesture GoodNight { get; } = new(Colors.Purple, Mood.Tired, "idle", 0, "crescent moon");

    /// <summary>"Goodbye!"</summary>
    public static Gesture Goodbye { get; } = new(Colors.Brown, Mood.Calm, "greeting", 0.3f, "waving hand");

    /// <summary>"Happy birthday!"</summary>
    public static Gesture Birthday { get; } = new(Colors.Red, Mood.Surprised, "clear", 0.2f, "birthday cake");

    /// <summary>"Yummy!"</summary>
    public static Gesture Yummy { get; } = new(Colors.Red, Mood.Glad, "hold", 0, "ice cream");

    /// <summary>"No, thank you."</summary>
    public static Gesture NoThanks { get; } = new(Colors.Orange, Mood.Calm, "refusal", 0.15f, "cross mark");

    /// <summary>"Okay, maybe later."</summary>
    public static Gesture Later { get; } = new(Colors.Blue, Mood.Calm, "nod", 0.5f, "hourglass not done");

    /// <summary>"Okay!"</summary>
    public static Gesture Okay { get; } = new(Colors.Green, Mood.Calm, "nod", 0.5f, "thumbs up");

    /// <summary>"Go away!"</summary>
    public static Gesture Shout { get; } = new(Colors.Purple, Mood.Angry, "shout", 0.4f, "megaphone");

    /// <summary>"Stop! I don't like that."</summary>
    public static Gesture Stop { get; } = new(Colors.Red, Mood.Angry, "refusal", 0.3f, "stop sign");

    /// <summary>The sign itself, where it is drawn for this alone.</summary>
    public Picture? Look { get; init; }

    /// <summary>Somebody who says it, from the waist up.</summary>
    public Picture Of(SkeletonData who)
    {
        var figure = who.ToSprite(Doing, Moment, figure => figure.Feel(Mood));
        return Picture.Draw($"{who.Name} {Doing} {Sign}", Width, Height, p =>
        {
            var ground = Craft.Box(0, 0, Width, Height, 40);
            var (size, feet) = (figure.Size * FigureSize, new Vector2(-Width * 0.22f, (Height / 2) - HeadRoom - (who.Bounds.Height * FigureSize)));
            p.Fill(ground, Color.Lerp(Color, Color.White, 0.6f));
            p.Within(ground, p =>
            {
                p.Draw(figure.Picture!, Rect.Around(feet + ((new Vector2(0.5f) - figure.Pivot) * size), size));
                p.Draw(Look ?? Pictures.Get(Sign), Rect.Around(new(Width * 0.25f, Height * 0.04f), new(SignSize)));
            });
        });
    }
}
