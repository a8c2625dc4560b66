namespace Tovana.Contents.Exp.E0263;

/// <summary>Films that the puppy watched, each with the face that he made. Nothing but his face tells how he liked it.</summary>
internal static class FilmCardsOfDodu
{
    private const float Height = 210;

    public static Picture Get(string about, Mood mood) => Picture.Draw($"film about {about} {mood}", 200, Height, p =>
    {
        var card = Craft.Box(0, 0, 188, 198, 26);
        p.Lift(card);
        p.Solid(card, Color.Rgb(0x3B3A5A), 8);
        p.Fill(Craft.Box(0, 48, 164, 82, 12), Color.Rgb(0xCDEBFA));
        p.Draw(Pictures.Get(about), Rect.Around(new(0, 48), new(74)));
        p.Fill(Craft.Box(0, -46, 164, 94, 12), Color.Rgb(0xFFF3D6));
        p.Draw(PuppyCase.FaceOf(mood), Rect.Around(new(0, -42), new(112, 98)));
    });
}
