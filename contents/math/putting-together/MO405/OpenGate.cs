namespace Tovana.Contents.Math.MO405;

/// <summary>The film before the game: the gate is open, and all animals run away.</summary>
internal static class OpenGate
{
    private const float PenX = 290, GateWidth = 170, GateHeight = 106;

    /// <summary>Where the gate hangs: at the back of the right side, seen from the middle of the pen.</summary>
    private static readonly Vector2 s_corner = new(400, 111);

    public static Storyboard Opens()
    {
        var story = new Storyboard(Backdrops.FarmYard);
        var ground = story.Ground;
        story.Add(Things.Pen(depth: Depth.Back, isOpen: true), new(PenX, ground + 10), 340, order: 1);
        story.Add(s_gate, new(PenX + s_corner.X + (GateWidth / 2), ground + 10 + s_corner.Y), GateHeight, order: 1);
        Actor[] animals = [.. new[] { ("cow", 20f), ("pig", 205), ("duck", 380), ("sheep", 545) }.Select(animal => story.Add(Animals.Get(animal.Item1), animal.Item2, ground - 10, 0.75f, order: 2))];
        story.Add(Things.Pen(depth: Depth.Front), new(PenX, ground + 10), 340, order: 3);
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

    /// <summary>It has swung back, out of the way of those who run past it.</summary>
    private static readonly Picture s_gate = Picture.Draw("open gate of a pen", GateWidth, GateHeight, static p =>
    {
        var (wood, end) = (Colors.Wood.Darker(0.1f), (GateWidth / 2) - 13);
        foreach (var y in new[] { -15, 25 })
            p.Fill(Craft.Box(0, y, GateWidth - 20, 16, 8), wood);
        p.Stroke(Shape.Draw(o => o.Move(-end, -15).Line(end, 25)), wood, 12);
        p.Fill(Craft.Box(end, 0, 22, GateHeight - 10, 6), wood.Lighter(0.18f));
    });
}
