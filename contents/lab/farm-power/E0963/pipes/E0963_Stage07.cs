namespace Tovana.Contents.Exp.E0963;

/// <summary>The child looks into the tank of the gas factory: dung slides through its pipes, and can be put into different ones, as long as one likes.</summary>
public sealed class E0963_Stage07 : StageBase, IShowsOnCard
{
    private const float SpawnSeconds = 3, OpenSeconds = 0.6f, FadeSeconds = 0.5f, SecondsToLook = 1, LeastWay = 200, MostWay = 600;

    /// <summary>A lump that is nearer to the middle of a pipe touches it.</summary>
    private const float TouchDistance = 130;

    private const int PoopOrder = 20;

    /// <summary>The wall of the tank, behind which the pipes lie.</summary>
    public BlinkingPart fuelTank = null!;

    /// <summary>Where the pipes lie, and where a lump that came to the end of one goes up in gas.</summary>
    public Node network = null!;

    /// <summary>What hides the dung at first.</summary>
    public IReadOnlyList<SpriteRenderer> pipeOutSpriteRenderers = [];
    public ParticleSystem bubbles = null!;
    public FilmButton confirmButton = null!;
    public SkeletonRenderer dodu = null!;

    internal IReadOnlyList<E0963_Stage07_PoopPipe> pipes = [], startPipes = [];

    /// <summary>The pipe into which the hand puts a lump.</summary>
    internal E0963_Stage07_PoopPipe emptyPipe = null!;

    Node? IShowsOnCard.OnCard => network;

    protected override void OnCreate()
    {
        network.IsSwitchedOn = false;
        foreach (var pipe in pipes)
            pipe.Arrived += BecomeGas;
    }

    protected override async Task Run()
    {
        await fuelTank.Press(E0963_SoundKey.TouchTheTank, Visit);
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.e0963_hit_a);
        network.IsSwitchedOn = true;
        fuelTank.Node.ExFadeActive(false, OpenSeconds);
        foreach (var (i, pipe) in startPipes.Index())
            Spawn(pipe, i).Forget();
        await Pause(SecondsToLook);
        await Say(E0963_SoundKey.SoManyPipes);
        await Pause(SecondsToLook);
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.e0963_poopmove);
        foreach (var cover in pipeOutSpriteRenderers)
            cover.Node.ExFadeActive(false, FadeSeconds);
        OpenTurn(E0963_SoundKey.ChangePipes);
        dodu.State.PlayOnce("surprise");
        await Say(E0963_SoundKey.LookInside);
        confirmButton.Come();
        GiveTask(E0963_SoundKey.ChangePipes);
        var pressed = confirmButton.Press(Visit);
        ShowStep(ShowChange);
        await pressed;
        CompleteStage();
    }

    /// <summary>Lump after lump comes out of a pipe, until the stage is over.</summary>
    private async Task Spawn(E0963_Stage07_PoopPipe pipe, int number)
    {
        await Pause(SpawnSeconds + number);
        while (true)
        {
            var poop = E0963_Stage07_Poop.Add(network, Game.Random.Range(0, Dung.Kinds), PoopOrder);
            poop.Node.LocalPosition = new(pipe.Start, 0);
            poop.Dropped += _ => Drop(poop);
            poop.CameHome += () => poop.CurrentPipe.AddItem(poop);
            pipe.AddItem(poop);
            await Pause(SpawnSeconds);
        }
    }

    /// <summary>Beside all pipes it glides back into the one that it was taken out of.</summary>
    private void Drop(E0963_Stage07_Poop poop)
    {
        poop.Cry();
        var pipe = pipes.MinBy(pipe => pipe.DistanceTo(poop))!;
        if (pipe.DistanceTo(poop) < TouchDistance)
            pipe.AddItem(poop);
        else
            poop.GoHome().Forget();
    }

    private void BecomeGas(E0963_Stage07_Poop poop)
    {
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.Bubbling);
        bubbles.PlayOnce(poop.Node.Position, 0.8f);
        poop.Node.Destroy();
    }

    /// <summary>The hand takes a lump to the empty pipe: the one that came last, since it is there longest.</summary>
    private async Task ShowChange(CancellationToken token)
    {
        var place = network.ToWorld(new(emptyPipe.Middle, 0));
        if (network.FindAll<E0963_Stage07_Poop>().LastOrDefault(poop => poop.IsLoose && Vector3.Distance(poop.Node.Position, place) is > LeastWay and < MostWay) is not { } poop)
            return;
        var way = new Move.Drag(poop.Node, () => place);
        await HandGuideUtils.Show(shareData?.HandGuide, way)!.SequenceToUniTask(token);
    }
}
