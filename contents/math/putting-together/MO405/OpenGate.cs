namespace Tovana.Contents.Math.MO405;

/// <summary>The film before the game: the gate is open, and all animals run away.</summary>
internal static class OpenGate
{
    public static Storyboard Opens()
    {
        var story = new Storyboard(Backdrops.FarmYard);
        var ground = story.Ground;
        story.Add(Things.Pen(depth: Depth.Back), new(290, ground + 10), 340, order: 1);
        Actor[] animals = [.. new[] { ("cow", 20f), ("pig", 205), ("duck", 380), ("sheep", 545) }.Select(animal => story.Add(Animals.Get(animal.Item1), animal.Item2, ground - 10, 0.75f, order: 2))];
        story.Add(s_openFence, new(290, ground + 10), 340, order: 3);
        var bimo = story.Add(Cast.Bimo, x: -480, y: ground - 90, order: 4);
        bimo.Enter();
        story.Wait(0.3f);
        story.Sound("door");
        // The one next to the gate runs first, so that nobody runs through the others.
        foreach (var (animal, sound) in animals.Zip(["cow", "pig", "duck", "sheep"]).Reverse())
        {
            story.Sound(sound);
            animal.Act("surprise").Leave();
            story.Wait(0.25f);
        }
        bimo.Say("Oh no, the gate was open! Help me bring them home!", "surprise");
        return story;
    }

    /// <summary>The fence before the animals. Its last part is a gate, which stands open.</summary>
    private static readonly Picture s_openFence = Picture.Draw("pen with an open gate", 940, 340, static p =>
    {
        const float Gate = 175, Hinge = 445, Open = 0.32f;
        var fence = Things.Pen(depth: Depth.Front);
        p.Within(Shape.Box(new(-470, -170, 470 + Gate, 340)), fence.Draw);
        p.At(Matrix3x2.CreateScale(Open, 1.08f, new(Hinge, -70)), p => p.Within(Shape.Box(new(Gate, -170, 470 - Gate, 340)), fence.Draw));
    });
}
