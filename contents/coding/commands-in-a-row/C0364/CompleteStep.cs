/*
 * Plays the scene after an animal is found, between two calls of Clear, which hides the homes, the
 * rover and vezez. Reveal goes down the animal's way on the map and puts up a clue for each
 * branch, then swaps the map for the animal and lets vezez run in. Leave drives the rover out and
 * puts it back, hidden, at its old place. Reveal switches on one home and switches no other off,
 * so Clear has to run before the next animal.
 */
namespace Tovana.Contents.Coding.C0364;

/// <summary>The animal is found: the map tells the way to it once more, then it shows itself.</summary>
public sealed class CompleteStep : Component
{
    private const float ClueSize = 230, CluesApart = 260, CluesY = -330, GrowSeconds = 0.8f, BreathSeconds = 0.5f, BeforeMark = 1, MarkSeconds = 1.5f, MapFadeSeconds = 0.4f, LookSeconds = 3.5f, OutOfSight = 1300;

    public SkeletonRenderer rover = null!, vezez = null!;
    public C0364_Tree tree = null!;

    /// <summary>Each animal at its home.</summary>
    public IReadOnlyDictionary<EAnimalType, (Node Home, SkeletonRenderer Animal)> animalDict = new Dictionary<EAnimalType, (Node, SkeletonRenderer)>();
    public ParticleSystem clear = null!;

    private Vector3 _stand;

    protected override void OnCreate()
    {
        // The place has to be read before Clear, which moves vezez away and computes from _stand.
        // So vezez must be set before OnCreate runs.
        _stand = vezez.Node.LocalPosition;
        Clear();
    }

    public async Task Reveal(C0364_AnimalData animal, CancellationToken token)
    {
        var (home, figure) = animalDict[animal.AnimalType];
        home.IsSwitchedOn = true;
        tree.Node.ExFadeActive(true, MapFadeSeconds);
        // The home is switched on already, but the animal in it stays hidden until the map fades
        // out.
        figure.Node.IsSwitchedOn = false;
        tree.SetDefaultAni();
        rover.Node.IsSwitchedOn = true;
        rover.Node.PopUp();
        // The map needs 0.4 seconds to fade in, so after this half second the root pulses in full
        // view.
        await Wait.Seconds(BreathSeconds, token);
        SoundLoader.PlaySfxFromKey(C0364_SoundKey.mn509_15_slidingup);
        await tree.Begin().Finished(token);
        var clues = new Node("clues", Node);
        var way = QuestionTree.WayTo(animal.GoalIndex);
        foreach (var (i, node) in way.Index())
        {
            await Wait.Seconds(BreathSeconds, token);
            // The goal is the last node of the way, so the rover starts to jump just before the
            // last clue. The jumps are queued and not awaited; the speech runs on over them.
            if (node == animal.GoalIndex)
                Rejoice();
            // The clue belongs to the question above the node, hence node / 2. The row is centred:
            // for goal 8 the way is 2, 4, 8, the questions are 1, 2, 4, and the clues stand at x =
            // -260, 0 and 260.
            clues.Picture(ClueCards.Of(animal, node / 2), new((i - ((way.Count - 1) / 2f)) * CluesApart, CluesY), ClueSize, order: 60).Node.PopUp();
            await SoundLoader.Say(QuestionTree.Known[node], token);
            SoundLoader.PlaySfxFromKey(C0364_SoundKey.mn509_15_slidingup);
            await tree.OnLine(node).Finished(token);
        }
        await Wait.Seconds(BeforeMark, token);
        SoundLoader.PlaySfxFromKey(C0364_SoundKey.elevator01);
        tree.ActiveCircle(animal);
        await Wait.Seconds(MarkSeconds, token);
        clues.Destroy();
        tree.Node.ExFadeActive(false, MapFadeSeconds);
        SoundLoader.PlaySfxFromKey(C0364_SoundKey.c0761_cloth5_3);
        figure.Node.IsSwitchedOn = true;
        figure.Node.PopUp(GrowSeconds);
        clear.PlayOnce();
        figure.State.PlayOnce("greeting");
        await Wait.Seconds(BreathSeconds, token);
        // Names are short, and there is much to see.
        await Task.WhenAll(SoundLoader.Say(animal.Is, token), Wait.Seconds(LookSeconds, token));
        // In the sea he dives.
        vezez.Dive(animal.Home == Backdrops.UnderWater);
        vezez.Node.IsSwitchedOn = true;
        // _stand is local to the parent of vezez, so the world point is right as long as he hangs
        // directly under this node.
        await vezez.Go(Node.ToWorld(_stand), Gait.Run, token);
        vezez.State.PlayOnce("clap");
        await SoundLoader.Say(C0364_SoundKey.kr_c0364_po_24, token);
        await SoundLoader.Say(animal.Closing, token);
        rover.State.PlayOnce("clear");
    }

    /// <summary>The rover knows already who that is, and can't calm down.</summary>
    private void Rejoice()
    {
        const int Jumps = 4;
        rover.State.Set(0, "clear");
        // Set has started the first jump, so the loop adds three more to make four.
        for (var jump = 1; jump < Jumps; jump++)
            rover.State.Add(0, "clear");
        rover.State.Add(0, "idle", loop: true);
    }

    /// <summary>The rover drives off, to look for the next one.</summary>
    public async Task Leave(CancellationToken token)
    {
        var place = rover.Node.LocalPosition;
        rover.State.Set(0, "walk", loop: true);
        await rover.Node.MoveLocalTo(place with { X = OutOfSight }, 1).Ease(Ease.InQuad).Finished(token);
        (rover.Node.LocalPosition, rover.Node.IsSwitchedOn) = (place, false);
        rover.State.Set(0, "idle", loop: true);
    }

    /// <summary>Nobody is there yet, or any more.</summary>
    public void Clear()
    {
        foreach (var (home, _) in animalDict.Values)
            home.IsSwitchedOn = false;
        rover.Node.IsSwitchedOn = vezez.Node.IsSwitchedOn = false;
        vezez.Node.LocalPosition = _stand with { X = -OutOfSight };
    }
}
