/*
 * Tells the story in six short films, each built anew as a Storyboard whenever its method is
 * called. E1561Stage2 plays the drying pond, the call and the wish for water; Wait runs beside the
 * question, and AreRubbedDry follows the wrong answer. NeedShade belongs to the farewell. AtHome
 * and InTheMud set up the two scenes that the films share, so a change there moves the figures in
 * several films at once.
 */
namespace Tovana.Contents.Exp.E1561;

/// <summary>The story of two frogs whose pond has dried up.</summary>
internal static class DryFrogs
{
    private const float Near = 2.4f, FeetOfNear = -640, InThePond = -172, HelperX = -470;

    public static Storyboard WaterIsGone()
    {
        // The skin is only damp here, because this comes before the call, where both frogs are
        // dry.
        var (story, little, grandmother) = AtHome(Frogs.Little(FrogSkin.Damp), Frogs.Grandmother(FrogSkin.Damp));
        story.Music("BGM001", 0.2f);
        little.Say("Grandma, where's all our water?", "surprise");
        grandmother.Say("The sun has dried it up! It hasn't rained for weeks.", "wrong");
        return story;
    }

    /// <summary>The little frog on the telephone, near and alone; then one sees his grandmother, too.</summary>
    public static Storyboard CallForHelp()
    {
        var story = new Storyboard(Backdrops.DryPond);
        var near = story.Add(Frogs.Little(FrogSkin.Dry), x: 0, y: FeetOfNear, size: Near);
        story.SeeYourself();
        near.Say("Hello! It's me, the little frog. Can you see me?", "greeting");
        near.Say("Wave to me!", "greeting");
        // Nobody speaks for 1.5 seconds, which gives the child time to wave before the frog goes
        // on.
        story.Wait(1.5f);
        near.Say("Look, my skin is all dry! Please help me.", "wrong");
        story.SeeTheFriendAlone();
        // The backdrop stays the same, but the near frog of size 2.4 gives way to both frogs at
        // size 1.2, added anew as actors of their own.
        story.Change(Backdrops.DryPond);
        var little = story.Add(Frogs.Little(FrogSkin.Dry), x: -120, size: 1.2f, order: 1);
        var grandmother = story.Add(Frogs.Grandmother(FrogSkin.Dry), x: 200, size: 1.2f, order: 1);
        Suffer(little, grandmother);
        grandmother.Say("Our skin is too dry. I can't hop any more!", "wrong");
        var bimo = story.Add(Cast.Bimo, x: -520, size: 1.2f, order: 2);
        bimo.Enter().Say("Here we are! We'll help you.", "greeting");
        return story;
    }

    /// <summary>They sit in what was their pond. There is room below for the answers.</summary>
    public static Storyboard Wait()
    {
        // Nobody speaks in this film, so nothing here talks over the question that the stage asks
        // meanwhile. Its two waits make 5 seconds.
        var (story, little, grandmother, _) = InTheMud();
        little.Act("wrong");
        story.Wait(2.5f);
        grandmother.Act("curious");
        story.Wait(2.5f);
        return story;
    }

    public static Storyboard AreRubbedDry()
    {
        var (story, little, grandmother, bimo) = InTheMud();
        // From -470 he walks 60 to the right, to -410, and so comes closer to the little frog at
        // -130. The pause after it lets him get going before the cloth is heard.
        bimo.Hold(E1561Pictures.Towel, 190).Walk(HelperX + 60);
        story.Wait(0.7f);
        story.Sound("cloth");
        bimo.Act("push", then: "push");
        story.Wait(1.4f);
        little.Say("Stop, stop! That towel scratches.", "surprise");
        bimo.Hold(null).Act("wrong");
        grandmother.Act("curious");
        little.Say("Now my skin is even drier than before!", "wrong");
        return story;
    }

    public static Storyboard WantWater()
    {
        var (story, little, grandmother, _) = InTheMud();
        // He comes in on the right, at 500, since Bimo already stands on the left; the grandmother
        // at 190 is then to his left, and Face turns him to her.
        var dozo = story.Add(Cast.Dozo, x: 500, y: InThePond - 60, size: 1.15f, order: 3).Enter().Face(grandmother);
        dozo.Hold(E1561Pictures.Sprayer.ToTheRight(), 180).Say("Water! I've brought some in this bottle.", "greeting");
        little.Feel(Mood.Calm);
        grandmother.Feel(Mood.Calm).Say("That feels good! Frogs drink through their skin.", "correct");
        little.Say("Me first, me first!", "jump");
        return story;
    }

    public static Storyboard NeedShade()
    {
        var (story, little, grandmother) = AtHome(Frogs.Little(), Frogs.Grandmother());
        story.Music("BGM006", 0.22f);
        var bimo = story.Add(Cast.Bimo, x: -540, size: 1.2f, order: 1);
        little.Say("Look how high I can hop!", "jump");
        grandmother.Say("But the sun is still so hot. Tomorrow we'll be dry again!", "curious");
        bimo.Say("Then we'll have to keep the sun off you!", "correct");
        // The negative wait puts the cue one second before the end of the last line, so that the
        // farewell stage hears of it while the film still runs.
        story.Wait(-1);
        story.Cue(FarewellStage.NearlyOver);
        return story;
    }

    private static (Storyboard Story, Actor Little, Actor Grandmother) AtHome(SkeletonData little, SkeletonData grandmother)
    {
        var story = new Storyboard(Backdrops.DryPond);
        return (story, story.Add(little, x: -160, size: 1.25f, order: 2), story.Add(grandmother, x: 230, size: 1.25f, order: 2));
    }

    /// <summary>
    /// The helper stands 60 lower than the frogs and has order 3 against their 1, so he looks
    /// nearer and covers them where they overlap. Films that don't need him in hand drop the last
    /// value, but he is in the picture all the same.
    /// </summary>
    private static (Storyboard Story, Actor Little, Actor Grandmother, Actor Bimo) InTheMud()
    {
        var story = new Storyboard(Backdrops.DryPond);
        var little = story.Add(Frogs.Little(FrogSkin.Dry), x: -130, y: InThePond, size: 1.1f, order: 1);
        var grandmother = story.Add(Frogs.Grandmother(FrogSkin.Dry), x: 190, y: InThePond, size: 1.1f, order: 1);
        Suffer(little, grandmother);
        return (story, little, grandmother, story.Add(Cast.Bimo, x: HelperX, y: InThePond - 60, size: 1.2f, order: 3));
    }

    /// <summary>
    /// The tired mood is only where they start: WantWater later replaces it with a calm one.
    /// </summary>
    private static void Suffer(params IEnumerable<Actor> frogs)
    {
        foreach (var frog in frogs)
            frog.Feel(Mood.Tired);
    }
}
