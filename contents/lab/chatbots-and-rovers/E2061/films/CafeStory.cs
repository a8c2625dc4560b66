/*
 * Builds the short animated scenes of the café story, each as a storyboard that the caller gets
 * back. Most of them let AtTheCounter set up the counter with telephone, guests and Vezez, and
 * then append what he says and does, in the order in which it is to happen. The scenes at home set
 * up an autumn garden instead. Runs and SitsBesideTheCake share the values for his place, the cake
 * and its crumbs, so that the second picks up where the first ends.
 */
namespace Tovana.Contents.Exp.E2061;

/// <summary>The story of a café with more guests, and more calls, than one fox can look after.</summary>
internal static class CafeStory
{
    /// <summary>
    /// FallsAt is where the run in Runs ends and where SitsBesideTheCake puts him, and CakeLies is
    /// the angle of the cake in both; a value changed in only one of the two would make him or the
    /// cake jump between the films.
    /// </summary>
    private const float Size = 1.25f, GuestSize = 1, FallsAt = 130, CakeLies = 100;

    /// <summary>
    /// The crumbs are placed relative to this point, so they move along when it is changed.
    /// </summary>
    private static readonly Vector2 s_cakeFalls = new(330, -350);

    private static readonly Picture s_crumb = Picture.Draw("crumb of a cake", 40, 34, static p => p.Solid(Shape.Rounded(9, new(-18, -12), new(-8, 13), new(12, 14), new(18, -12)), Color.Rgb(0xF3CE93), 5));

    private static Picture Telephone => Pictures.Get("telephone");

    public static Storyboard VezezCalls()
    {
        var (story, vezez) = AtTheCounter();
        vezez.Say("Hello! Can you see me?", "greeting");
        story.SeeYourself();
        vezez.Say("How nice! Thank you for helping my guests.", "correct");
        vezez.Hold(CafeCakes.Strawberry, 130).Say("I'm just bringing them another cake.", "talk");
        story.SeeTheFriendAlone();
        Ring(story);
        vezez.Say("Oh dear! Now somebody's calling, too!", "surprise");
        return story;
    }

    /// <summary>The telephone rings and rings.</summary>
    public static Storyboard Wonders()
    {
        var (story, vezez) = AtTheCounter();
        vezez.Hold(CafeCakes.Strawberry, 130).Act("curious", then: "curious");
        Ring(story);
        story.Wait(2);
        return story;
    }

    public static Storyboard LetsItRing()
    {
        var (story, vezez) = AtTheCounter();
        vezez.Hold(CafeCakes.Strawberry, 130).Say("I'll just let it ring.", "clear");
        Ring(story);
        story.Wait(0.8f);
        Ring(story);
        story.Wait(1.4f);
        vezez.Say("Now it has stopped. Who was it? Perhaps somebody wanted a cake!", "wrong");
        return story;
    }

    /// <summary>Whoever runs with a cake in his hands trips.</summary>
    public static Storyboard Runs()
    {
        var (story, vezez) = AtTheCounter();
        vezez.Hold(CafeCakes.Strawberry, 130).Say("I'm coming! I'm coming!", "surprise");
        vezez.Run(FallsAt);
        Ring(story);
        story.Wait(0.9f);
        // His hands must be empty before the cake is added on its own below, or two cakes would be
        // seen.
        vezez.Hold(null).Act("fall").Stay("sit");
        var cake = story.Add(CafeCakes.Strawberry, vezez.Place + new Vector2(120, 200), 150, order: 6);
        cake.Appear().Slide(s_cakeFalls, 0.5f);
        story.Do(() => cake.Figure.Node.SpinBy(-CakeLies, 0.5f));
        // As long as the slide and the turn, 0.5 seconds each, so that the splat comes when the
        // cake lands; change the three together.
        story.Wait(0.5f);
        story.Sound("splat");
        Crumbs(story).ForEach(static crumb => crumb.Appear());
        story.Wait(0.7f);
        vezez.Say("Ouch! My lovely cake! And now the telephone has stopped.", "wrong");
        return story;
    }

    /// <summary>Goes on and on, after he has fallen.</summary>
    public static Storyboard SitsBesideTheCake()
    {
        var (story, vezez) = AtTheCounter(FallsAt);
        vezez.Stay("sit").Feel(Mood.Sad);
        var cake = story.Add(CafeCakes.Strawberry, s_cakeFalls, 150, order: 6);
        // Sets the angle at once, where Runs turns the cake by the same amount in half a second.
        story.Do(() => cake.Figure.Node.LocalAngles = new(0, 0, -CakeLies));
        Crumbs(story);
        story.Wait(3);
        return story;
    }

    public static Storyboard IsSad()
    {
        var (story, vezez) = AtTheCounter();
        vezez.Feel(Mood.Sad).Act("curious", then: "curious");
        story.Wait(3);
        return story;
    }

    /// <summary>Bimo tells the idea that the light bulb stands for.</summary>
    public static Storyboard RingsAgain()
    {
        // AtTheCounter doesn't hand back its Bimo, and here he has to speak; so it leaves him out,
        // and he is added below at the same place, size and order.
        var (story, vezez) = AtTheCounter(isBimoHere: false);
        story.Add(Cast.Bimo, -830, size: GuestSize, order: 3).Say("When it rings again, we'll help Vezez!", "talk");
        vezez.Hold(CafeCakes.Chocolate, 130).Say("Here comes your chocolate cake!", "talk");
        Ring(story);
        vezez.Say("It's ringing again! But my hands are full.", "surprise");
        return story;
    }

    public static Storyboard Answers()
    {
        // With isServed no telephone lies on the counter, since he holds it in the next line.
        var (story, vezez) = AtTheCounter(isServed: true);
        vezez.Hold(Telephone, 110).Say("Hello, this is the café! A strawberry cake? Of course!", "talk");
        vezez.Say("You brought me the telephone just in time. Thank you!", "correct");
        return story;
    }

    /// <summary>Now the child is the one who calls.</summary>
    public static Storyboard IsHungry()
    {
        var story = new Storyboard(Backdrops.Garden.In(Season.Autumn));
        var bimo = story.Add(Cast.Bimo, x: 0, size: Size);
        bimo.Think(CafeCakes.Strawberry).Say("All that cake has made me hungry!", "talk");
        bimo.Think(null).Hold(Telephone, 110).Say("Let's call the café and order one, too!", "correct");
        return story;
    }

    public static Storyboard BringsStrawberry() => Brings(CafeCakes.Strawberry);

    public static Storyboard BringsChocolate() => Brings(CafeCakes.Chocolate);

    public static Storyboard NeedsHelp()
    {
        // Bimo is at home with his cake, and says goodbye from there.
        var (story, vezez) = AtTheCounter(isBimoHere: false);
        story.Music("BGM001", 0.2f);
        Ring(story);
        vezez.Say("So many guests, and so many calls! I can't do it all by myself.", "wrong");
        var robot = story.Add(Cafe.Robot, x: 210, size: Size, order: 5).Enter();
        robot.Say("Beep! I could answer the telephone!", "greeting");
        vezez.Say("A robot in my café? What a good idea!", "jump");
        return story;
    }

    private static Storyboard Brings(Picture cake)
    {
        var story = new Storyboard(Backdrops.Garden.In(Season.Autumn));
        var bimo = story.Add(Cast.Bimo, x: 260, size: Size);
        var vezez = story.Add(Cast.Vezez, x: -160, size: Size).Enter();
        vezez.Hold(cake, 130).Say("Ding-dong! Here's your cake.", "talk");
        // Empties one pair of hands before the other is filled, so that there is only one cake to
        // see.
        vezez.Hold(null);
        bimo.Hold(cake, 130);
        bimo.Say("Mmm! Thank you, Vezez!", "jump");
        return story;
    }

    /// <param name="x">Where he is: mostly where he also stands in the game.</param>
    /// <param name="isServed">Whether the first guest has her cake, and he the telephone.</param>
    private static (Storyboard Story, Actor Vezez) AtTheCounter(float x = -330, bool isServed = false, bool isBimoHere = true)
    {
        var story = new Storyboard(Cafe.OpenCounter);
        if (!isServed)
            story.Add(Telephone, Cafe.TelephoneAt, 150);
        if (isBimoHere)
            story.Add(Cast.Bimo, -830, size: GuestSize, order: 3);
        // Vezez has order 5: without a cake she is behind him with 4, served she comes before him
        // with 6.
        story.Add(Cafe.FirstGuest, -590, size: GuestSize, order: isServed ? 6 : 4).Hold(isServed ? CafeCakes.Chocolate : null);
        story.Add(Cafe.ThirdGuest, 840, size: GuestSize, order: 3);
        story.Add(Cafe.SecondGuest, 610, size: GuestSize, order: 4);
        return (story, story.Add(Cast.Vezez, x, size: Size, order: 5));
    }

    /// <summary>
    /// Each pair is an offset in x from the cake and a size: (-120, 30) with the cake at (330,
    /// -350) gives a crumb of size 30 at (210, -408). The list is returned so that Runs can let
    /// them appear after the splat.
    /// </summary>
    private static List<Actor> Crumbs(Storyboard story) =>
        [.. new[] { (-120f, 30f), (-90, 20), (110, 34), (150, 22), (190, 18) }.Select(crumb => story.Add(s_crumb, s_cakeFalls + new Vector2(crumb.Item1, -58), crumb.Item2, order: 7))];

    /// <summary>
    /// Only adds the sound; a pause after it is up to the caller.
    /// </summary>
    private static void Ring(Storyboard story) => story.Sound("phone");
}
