using Tovana.Contents.Exp.E0663.Scripts;
using Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;
using Tovana.Modules.Common.Plavo.Lecture.Coding.TileMap;

namespace Tovana.Contents.Exp.E0663;

/// <summary>The child tells a swimmer the way to broken corals, and where to mend them.</summary>
public sealed class E0663SwimGame : TileWalkStage
{
    private const float MendSeconds = 1.2f, BubbleSeconds = 1;

    /// <summary>The broken corals, by the number of their tile: as they are, and as they become.</summary>
    public IReadOnlyDictionary<int, (Node Pale, Node Living)> corals = new Dictionary<int, (Node, Node)>();

    /// <summary>The key of what is said when all are mended.</summary>
    public string clear = "";
    public ParticleSystem bubbles = null!;

    private int _tile;
    private bool _isNothingHere;

    public E0663SwimGame() => (moving, stumble, keepsRight) = (E0663_SoundKey.Move, E0663_SoundKey.BlockFail, true);

    protected override bool IsSolved => base.IsSolved && !_isNothingHere;

    protected override string WhyNot => _isNothingHere ? E0663_SoundKey.NoCoral : base.WhyNot;

    protected override Task GoTo(int tile, CancellationToken run)
    {
        _tile = tile;
        return base.GoTo(tile, run);
    }

    protected override void ResetStage()
    {
        base.ResetStage();
        (_tile, _isNothingHere) = (0, false);
        foreach (var (pale, living) in corals.Values)
            (pale.IsSwitchedOn, living.IsSwitchedOn) = (true, false);
    }

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        if (block.Command is not SwimAct)
            return await base.PlayCommand(block, isLast, run);
        Figure!.State.PlayOnce("give");
        await EnterCommandBlock(block, MendSeconds, run);
        if (!corals.TryGetValue(_tile, out var coral) || coral.Living.IsSwitchedOn)
        {
            _isNothingHere = true;
            return false;
        }
        SoundLoader.PlaySfxFromKey(E0663_SoundKey.Join);
        (coral.Pale.IsSwitchedOn, coral.Living.IsSwitchedOn) = (false, true);
        coral.Living.PopUp();
        bubbles.PlayOnce(coral.Living.Position, BubbleSeconds);
        return true;
    }

    /// <summary>The swimmer comes back in bubbles.</summary>
    protected override Task Fail()
    {
        bubbles.PlayOnce(pawn.Node.Position, BubbleSeconds);
        return base.Fail();
    }

    protected override async Task Arrive()
    {
        SoundLoader.PlaySfxFromKey(E0663_SoundKey.GameClear);
        Figure!.State.Set(0, "cheer", loop: true);
        await Say(clear);
        await Pause(0.8f);
    }
}
