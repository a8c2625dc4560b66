/*
 * Writes the short films of the mission as storyboards. Each method puts its figures on a
 * backdrop, gives them their cues, and returns a new storyboard on every call. A stage is given
 * the method itself, as E0362_3_Manager does with FirstCupcake once the mixer has done its work.
 * Figures share the plane by their order numbers, where the higher one covers the lower.
 */
namespace Tovana.Contents.Exp.E0362;

/// <summary>The story of this mission: a hundred cupcakes are too many for two hands.</summary>
internal static class MachineStory
{
    /// <summary>The recipe is known, and the party is near.</summary>
    public static Storyboard NeedsAHundred()
    {
        var story = new Storyboard(Bakery.Kitchen);
        story.Music("BGM017", 0.2f);
        var brad = story.Add(Bakery.Brad, x: -180, size: 1.2f);
        var bimo = story.Add(Cast.Bimo, x: 260, order: 1);
        brad.Hold(Bakery.FirstCupcake).Say("A hundred cupcakes for the party!", "surprise");
        bimo.Say("We'll help you! What goes into them?", "correct");
        return story;
    }

    /// <summary>He carries everything to the mixer himself.</summary>
    public static Storyboard CarriesEverything()
    {
        var story = new Storyboard(Workshop.Place);
        var brad = story.Add(Bakery.Brad, x: -620, size: 1.2f);
        var vezez = story.Add(Cast.Vezez, x: 440, order: 1);
        // He gets the flour before he walks, so that he is seen carrying it.
        brad.Hold(Pictures.Get("flour"));
        brad.Walk(20);
        story.Wait(1.6f);
        brad.Say("Flour, milk, eggs, a hundred times! Oh, my poor legs.", "wrong");
        // The thought comes before the words, so the belt is seen as the idea that he then speaks
        // of.
        vezez.Think(Things.Conveyor(420)).Say("A machine could carry it all! I've got the parts. Let's build it!", "correct");
        return story;
    }

    /// <summary>The machine does what it is told.</summary>
    public static Storyboard IsReady()
    {
        var story = new Storyboard(Workshop.WithBelt);
        // Order 25 puts the mixer before the belt at 20 and its gears at 24. The belt ends at -270
        // + 730 = 460, and the funnel begins at 600 - 170 = 430, so things drop into it.
        story.Add(Rigs.Prop(MachineParts.Mixer, MachineParts.MixerHeight), Workshop.Mixer.X, Workshop.Mixer.Y, order: 25);
        // They stand behind the belt, and look over it.
        var brad = story.Add(Bakery.Brad, x: -420, y: Workshop.Floor + 60, size: 1.3f, order: 2);
        // Both stand 60 above the floor line, as they are further back, and their order 2 is below
        // the 18 of the legs.
        var vezez = story.Add(Cast.Vezez, x: 60, y: Workshop.Floor + 60, size: 1.3f, order: 2);
        vezez.Say("This is our mixer. The belt brings it everything it needs.", "talk");
        brad.Say("And my legs can have a rest! Hooray!", "jump");
        return story;
    }

    /// <summary>The first one comes out of the oven.</summary>
    public static Storyboard FirstCupcake()
    {
        var story = new Storyboard(Bakery.Kitchen);
        var oven = story.Add(Rigs.Opener(Things.Oven(), Things.Oven(isOpen: true), 440), x: 0);
        var brad = story.Add(Bakery.Brad, x: -480, size: 1.2f, order: 1);
        var bimo = story.Add(Cast.Bimo, x: 430, order: 1);
        // The same state follows itself, so the oven stays shut until it is told to open.
        oven.Act("closed", then: "closed");
        // The dough has the same place as the finished cupcake below, but is smaller: 110 against
        // 190. When one vanishes and the other appears, it seems to have risen.
        var dough = story.Add(CupcakePictures.Filled(Flavour.Chocolate), new(0, story.Ground + 190), 110, order: 1);
        brad.Say("The cupcake is in the oven. Now we have to wait.", "talk");
        story.Sound("oven");
        story.Wait(1.2f);
        oven.Act("open", then: "opened");
        dough.Vanish();
        var cupcake = story.Add(CupcakePictures.Whole(Flavour.Chocolate), new(0, story.Ground + 190), 190, order: 3).Appear();
        story.Effect(Particles.Stars, cupcake.Middle);
        bimo.Say("Mmm! Our first cupcake!", "surprise");
        brad.Say("Mmm, it smells so good! Thank you!", "jump");
        return story;
    }
}
