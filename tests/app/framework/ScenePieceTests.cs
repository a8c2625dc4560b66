/*
 * Checks building blocks of scenes: lines drawn with the finger, a hopper on a row of places,
 * things fixed to the edge of the screen, and particle effects. The line tests wire up a LiveLine
 * with rules and handlers, draw with Stroke, which sends press, moves and release frame by frame,
 * and compare what the handlers wrote into the shared list. The others let time run and then read
 * positions or pixels.
 */
using Tovana.Common.Script.BaseFramework.Cameras;
using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Stock;

namespace Tovana.App.Tests.Framework;

/// <summary>What many lectures put into their scenes.</summary>
public sealed class ScenePieceTests : GameTests
{
    private readonly List<string> _heard = [];

    public ScenePieceTests() => SceneBasics.Add();

    /// <summary>One frame may bring the finger past several dots.</summary>
    [Fact]
    public void AQuickStrokeJoinsEveryDotOnItsWayInTheirOrder()
    {
        var line = new Node("lines").Add<LiveLine>(static line => line.GoesOn = true);
        for (var i = 0; i < 5; i++)
            line.Add(Thing($"{i}", new(-400 + (i * 200), 0), 80));
        var next = 0;
        line.StartsAt = thing => thing.Name == $"{next}";
        line.Joins = (from, to) => int.Parse(to.Name) == int.Parse(from.Name) + 1;
        line.Joined += (_, to) => next = int.Parse(to.Name);
        line.Missed += (from, to) => _heard.Add($"{from.Name}-{to?.Name}");
        // A single move from dot 0 to dot 3 has to join 1, 2 and 3. The next stroke starts at dot
        // 2, which StartsAt refuses, so it reports nothing. The one after starts rightly at 3 but
        // ends on no dot: it is missed with null, written as "3-", and leaves no line behind.
        Stroke(new(-400, 0), new(200, 0));
        Assert.Equal((3, 0), (next, _heard.Count));
        Stroke(new(0, 0), new(400, 0));
        Stroke(new(200, 0), new(200, 300));
        Assert.Equal((3, "3-"), (next, _heard.Single()));
        Stroke(new(200, 0), new(400, 0));
        Assert.Equal(4, next);
        Assert.Equal(4, line.Node.Children.Count);
    }

    /// <summary>Whoever sweeps over everything has matched nothing.</summary>
    [Fact]
    public void WhatBelongsTogetherIsJoinedWhereTheFingerLetsGo()
    {
        // Without GoesOn only the thing under the finger at release counts: passing "three" on the
        // way to "four" is a miss, and passing "four" on the way to "three" does no harm.
        var line = new Node("lines").Add<LiveLine>();
        foreach (var (name, at) in new[] { ("3", new Vector2(-300, 0)), ("three", default), ("four", new(300, 0)) })
            line.Add(Thing(name, at, 80));
        line.Joins = static (from, to) => (from.Name, to.Name) == ("3", "three");
        line.Joined += (from, to) => _heard.Add($"{from.Name} {to.Name}");
        line.Missed += (from, to) => _heard.Add($"{from.Name}, not {to?.Name}");
        Stroke(new(-300, 0), default, new(300, 0));
        Stroke(new(-300, 0), new(300, 0), default);
        Assert.Equal(["3, not four", "3 three"], _heard);
    }

    /// <summary>Whoever scribbles over all dots has drawn nothing.</summary>
    [Fact]
    public void AStrictStrokeEndsAtAWrongThingAndMayGoBackAlongItsOwnLines()
    {
        var line = new Node("lines").Add<LiveLine>(static line => (line.GoesOn, line.IsStrict) = (true, true));
        foreach (var (name, at) in new[] { ("0", new Vector2(-300, 0)), ("1", default), ("2", new(0, 300)), ("wrong", new(300, 0)) })
            line.Add(Thing(name, at, 80));
        line.Joins = static (from, to) => (from.Name, to.Name) is ("0", "1") or ("1", "2");
        line.Joined += (from, to) => _heard.Add($"{from.Name}{to.Name}");
        line.Missed += (from, to) => _heard.Add($"{from.Name}-{to?.Name}");
        // Joins knows only 0 to 1 and 1 to 2, so going from 2 to 1 is wrong and ends the stroke;
        // nothing is reported for the rest of the way.
        Stroke(new(0, 300), default, new(-300, 0));
        Assert.Equal(["2-1"], _heard);
        // The way to "wrong" crosses 1 and joins it first. After the miss the stroke is over,
        // though the finger still passes 1 and 2.
        Stroke(new(-300, 0), new(300, 0), default, new(0, 300));
        Assert.Equal(["2-1", "01", "1-wrong"], _heard);
        Assert.Equal("1 2", NextLines());
        // Going from 1 back to 0 would be wrong as a new line, but 0 and 1 are joined already, so
        // the stroke lives on and reaches 2.
        Stroke(default, new(-300, 0), default, new(0, 300));
        Assert.Equal(["2-1", "01", "1-wrong", "12"], _heard);
        Assert.Equal(("", 2), (NextLines(), line.Node.Children.Count));
        line.StartOver();
        Game.Step();
        Assert.Equal(("0 1, 1 2", 0), (NextLines(), line.Node.Children.Count));

        // Tells the targets apart by height: of those that Joins allows, dot 2 lies at y = 300 and
        // dot 1 at 0.
        string NextLines() => string.Join(", ", ((IKnowsNextMoves)line).NextMoves().OfType<Move.Drag>().Select(move => $"{move.Thing.Name} {(move.To().Y > 0 ? 2 : 1)}"));
    }

    [Fact]
    public void HopsAreCountedForwardsAndBackAndEndWithTheLine()
    {
        var line = new Node("line").Add<HopLine>();
        (line.Places, line.Hopper) = ([.. Enumerable.Range(0, 6).Select(static i => new Vector2(i * 100, 0))], new Node("frog"));
        line.Landed += (hop, place) => _heard.Add($"{hop}:{place}");
        // Each call counts from 1 again. From 4 two hops back land on 3 and 2; nine forwards end
        // after three, at the last place, 5; the leap of -4 lands just once, on 1.
        line.StandAt(4);
        line.Hop(-2).Forget();
        Run(2);
        line.Hop(9).Forget();
        Run(4);
        Assert.Equal(new Vector3(500, 0, 0), line.Hopper.Position);
        line.Leap(-4).Forget();
        Run(2);
        Assert.Equal(["1:3", "2:2", "1:3", "2:4", "3:5", "1:1"], _heard);
    }

    /// <summary>Trays and buttons stay where the child sees them, and no screen shows what is beside the scenery.</summary>
    [Theory]
    [InlineData(4 / 3f), InlineData(20 / 9f)]
    public void WhatHangsOnTheCameraStaysInSightWhereverItTravels(float aspect)
    {
        Game.Screen.FixAspect(aspect);
        var camera = Game.Screen.MainCamera!;
        Backdrops.Park.AddTo(new Node("stage")).Follow(camera);
        var tray = new Node("tray");
        tray.Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(-1, 0), new(160, 50)));
        Run(0.1f);
        var before = camera.WorldToScreen(tray.Position);
        Assert.Equal((160, 590), ((int)MathF.Round(before.X), (int)MathF.Round(before.Y)));
        camera.Tour([new(new(3000, 0)), new(new(9000, 700), Size: 2160)], default).Forget();
        Run(3);
        Assert.True(Vector2.Distance(before, camera.WorldToScreen(tray.Position)) < 1);
        // At a camera size of 2160 the tray must be 4 times as large in the world to look as it
        // did on the screen.
        Assert.Equal(4, tray.Scale.X, 0.01f);
        using var picture = Game.Screen.TakePicture(108);
        // The four corners and the middle: black there would mean that the picture reaches past
        // the scenery.
        foreach (var (x, y) in new[] { (0, 0), (0, 107), (picture.Width - 1, 0), (picture.Width - 1, 107), (picture.Width / 2, 54) })
            Assert.NotEqual(Color.Black, picture.GetPixel(x, y));
    }

    /// <summary>Two cards that have found each other both give off stars, though their stage has one effect.</summary>
    [Fact]
    public void AnEffectThatBeginsAtTwoPlacesAtOnceIsSeenAtBoth()
    {
        var stars = new Node("stage").Effect(Particles.Stars);
        foreach (var x in new[] { -300, 300 })
            stars.PlayOnce(new(x, 0, 0));
        Run(0.3f);
        Assert.Equal([-300, 300], Flying().Select(static system => system.Node.Position.X).Order());
        // A third start moves the stars that began first, at -300, while those at 300 fly on.
        stars.PlayOnce(new(0, 200, 0));
        Run(0.3f);
        Assert.Equal([0, 300], Flying().Select(static system => system.Node.Position.X).Order());
        Run(5);
        Assert.Empty(Flying());

        IEnumerable<ParticleSystem> Flying() => Game.Scenes.FindAll<ParticleSystem>(Among.Active).Where(static system => system.Count > 0);
    }

    /// <summary>
    /// The empty picture gives the node an extent for the finger to hit; the rules and handlers go
    /// by its name.
    /// </summary>
    private static Node Thing(string name, Vector2 at, float size = 150)
    {
        var node = new Node(name) { LocalPosition = new(at, 0) };
        node.Add<SpriteRenderer>(renderer => renderer.Sprite = new Sprite(Picture.Draw(name, size, size, static _ => { })));
        return node;
    }

    /// <summary>Presses at the first place of the world, and lets go at the last.</summary>
    private void Stroke(params Vector2[] way)
    {
        var middle = new Vector2(Game.Screen.Width, Screen.Height) / 2;
        Game.Input.Press(0, middle + way[0]);
        Game.Step();
        // Each place takes one move and one frame, however far it is from the last. A way of a
        // single place still moves once, on the spot.
        foreach (var place in way.Skip(1).DefaultIfEmpty(way[0]))
        {
            Game.Input.Move(0, middle + place);
            Game.Step();
        }
        Game.Input.Release(0, middle + way[^1]);
        Game.Step();
    }
}
