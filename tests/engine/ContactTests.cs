/*
 * Moves, disables and destroys boxes and compares what their listeners hear of contacts. Box puts
 * a Listener on each node, and all of them write into one list, so the order of its lines is the
 * order of the calls. Contacts are found when the game steps, but the end of one through a
 * disabled collider is told at once. A test that looks only at later events therefore steps first
 * and then clears the list.
 */
using R3;

namespace Tovana.Engine.Tests;

public sealed class ContactTests : GameTests
{
    private readonly List<string> _heard = [];

    [Fact]
    public void BothSidesHearOnceOfEnterAndExitAndNeedNoSimulatedBody()
    {
        // Only the card has a body, which is enough for both sides to be told. The boxes are 100
        // wide, so at a distance of 300 they are apart and at 50 they overlap.
        var card = Box("card", 0, hasBody: true);
        var slot = Box("slot", 300);
        Game.Step();
        Assert.Empty(_heard);

        card.LocalPosition = new(250, 0, 0);
        Game.Step();
        Assert.Equal(["card enters slot", "slot enters card"], _heard);

        Run(0.1f);
        Assert.Contains("card stays on slot", _heard);
        _heard.Clear();
        slot.LocalPosition = new(600, 0, 0);
        Run(0.1f);
        Assert.Equal(["card leaves slot", "slot leaves card"], _heard);
    }

    [Theory]
    [InlineData(true, true, false, true)]
    [InlineData(false, true, false, false)] // neither is a trigger
    [InlineData(true, false, false, false)] // neither has a body
    [InlineData(true, true, true, false)] // both have the same one
    public void AContactNeedsATriggerAndABodyOfItsOwn(bool isTrigger, bool hasBody, bool isSameBody, bool isHeard)
    {
        var card = Box("card", 0, hasBody, isTrigger);
        var slot = Box("slot", 50, isTrigger: false);
        // Under the card, the slot has the card's body as its own, so the two count as one thing.
        if (isSameBody)
            slot.Parent = card;
        Game.Step();
        Assert.Equal(isHeard, _heard.Count > 0);
    }

    [Theory]
    [InlineData("component"), InlineData("node"), InlineData("destroyed")]
    public void ADisabledColliderLeavesAtOnceAndCanStillBeNamed(string how)
    {
        Box("card", 0, hasBody: true);
        var slot = Box("slot", 50);
        Game.Step();
        _heard.Clear();
        // Each way must tell both sides before the next step, and the names must still be
        // readable, even after DestroyNow. The step afterwards must not tell it again.
        switch (how)
        {
            case "component":
                slot.Get<BoxCollider>()!.Enabled = false;
                break;
            case "node":
                slot.IsSwitchedOn = false;
                break;
            default:
                slot.DestroyNow();
                break;
        }
        Assert.Equal(["card leaves slot", "slot leaves card"], _heard);
        Game.Step();
        Assert.Equal(2, _heard.Count);
    }

    [Fact]
    public void WhoeverSwitchesAColliderOffInAContactHearsOfNoFurtherOnesWithIt()
    {
        var card = Box("card", 0, hasBody: true);
        Box("first", 20);
        Box("second", 30);
        // The card overlaps both others, but is switched off while the first contact is being
        // told. Its own listener therefore gets no "enters" line, yet both sides still hear the
        // end of that contact.
        card.Get<BoxCollider>()!.Entered.Subscribe(_ => card.IsSwitchedOn = false);
        Game.Step();
        Assert.DoesNotContain(_heard, line => line.Contains("second"));
        Assert.Equal(["first enters card", "card leaves first", "first leaves card"], _heard);
    }

    [Fact]
    public void APausedGameFindsNoContactsAndAnUnloadedSceneTellsOfNone()
    {
        Box("card", 0, hasBody: true);
        Box("slot", 50);
        // The boxes overlap from the start, so only the stopped clock keeps the list empty.
        Game.Clock.TimeScale = 0;
        Game.Step();
        Assert.Empty(_heard);

        Game.Clock.TimeScale = 1;
        Game.Step();
        _heard.Clear();
        // Unlike a single destroyed node, a scene that goes as a whole ends its contacts without a
        // word.
        Game.Scenes.Unload(Game.Scenes.Active);
        Assert.Empty(_heard);
    }

    private Node Box(string name, float x, bool hasBody = false, bool isTrigger = true)
    {
        var node = new Node(name) { LocalPosition = new(x, 0, 0) };
        node.Add<Listener>(listener => listener.Heard = _heard);
        node.Add<BoxCollider>(box => (box.Size, box.IsTrigger) = (new(100, 100), isTrigger));
        if (hasBody)
            node.Add<Body>();
        return node;
    }

    /// <summary>
    /// Heard is replaced by the list of the test as soon as Box adds the component, so its own
    /// empty list is never written to.
    /// </summary>
    private sealed class Listener : Component, IContactEnter, IContactStay, IContactExit
    {
        public List<string> Heard { get; set; } = [];

        public void OnContactEnter(Collider other) => Heard.Add($"{Node.Name} enters {other.Node.Name}");
        public void OnContactStay(Collider other) => Heard.Add($"{Node.Name} stays on {other.Node.Name}");
        public void OnContactExit(Collider other) => Heard.Add($"{Node.Name} leaves {other.Node.Name}");
    }
}
