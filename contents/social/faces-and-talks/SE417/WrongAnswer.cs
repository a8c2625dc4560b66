/*
 * Puts together the film that SE417Scene offers under its Code. Vezo stands in the left half and
 * Bimo in the right, both with a headset and Bimo mirrored. After the ring come the question, an
 * answer that does not fit it, and Vezo's remark, in the order in which they are added to the
 * story.
 */
namespace Tovana.Contents.Social.SE417;

/// <summary>The film before the calls: Bimo answers something that nobody has asked.</summary>
internal static class WrongAnswer
{
    private const float At = 440, Ground = -300, Size = 1.4f;

    public static Storyboard Film()
    {
        var story = new Storyboard(Backdrops.Room);
        story.Add(Halves.Draw(Backdrops.Room, Backdrops.Playground), default, Backdrop.Height);
        var vezo = story.Add(Cast.Vezo, -At, Ground, Size, order: 5);
        var bimo = story.Add(Cast.Bimo, At, Ground, Size, order: 5);
        story.Do(() =>
        {
            vezo.Figure.Call();
            bimo.Figure.Call();
            bimo.Figure.Skeleton.ScaleX = -1;
        });
        story.Sound("phone");
        story.Wait(0.4f);
        vezo.Say("Bimo! Where are you?");
        bimo.Say("At three o'clock!", "greeting");
        vezo.Say("Hee hee! I asked where!", "clear");
        return story;
    }
}
