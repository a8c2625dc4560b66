namespace Tovana.Contents.Coding.Dressing;

/// <summary>The child paints, and then dresses models with blocks: all of them at once. Whatever it is, they like it, and one of them says so.</summary>
public abstract class DressingStage : PlavoCodingPaint_CodingStage, IShowsOnCard
{
    private const float CommandDuration = 2;

    public IReadOnlyList<Outfit> models = [];
    public ParticleSystem sparks = null!;

    /// <summary>The commands of the last run. What they have changed stays until the child begins anew.</summary>
    private IReadOnlyList<Enum> _worn = [];

    private bool _knowsOneExtra;

    Node? IShowsOnCard.OnCard => Phase.CurrentValue == EPhase.Coding ? models[models.Count / 2].Node : null;

    protected override void OnCreate()
    {
        base.OnCreate();
        // Whoever paints anew begins with plain clothes.
        Phase.Where(static phase => phase == EPhase.Paint).Subscribe(_ => _worn = []).AddTo(this);
        // An empty line can't run.
        playButton.WhyPale = () => _worn.Count > 0 ? DressingPieces_SoundKey.TakeOff : null;
    }

    /// <summary>The command for things that aren't clothes: a model has on only one of them.</summary>
    protected abstract Enum Extra { get; }

    protected abstract Reaction ReactionTo(Enum command);

    /// <summary>Puts on what the child has chosen for a block, unless that is a pattern or a colour.</summary>
    protected abstract void PutOn(Outfit model, Enum chosen);

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        var reaction = ReactionTo(block.Command);
        foreach (var model in models)
        {
            Change(model, block.Chosen!);
            model.Figure.State.PlayOnce(reaction.Animation);
            sparks.PlayOnce(model.Node.Position + new Vector3(0, 210, 0));
        }
        SoundLoader.PlaySfxFromKey(reaction.Sound);
        var remark = SoundLoader.PlayFromKey(Game.Random.Pick(reaction.Remarks));
        await EnterCommandBlock(block, MathF.Max(CommandDuration, remark), run);
        return true;
    }

    protected override async Task PlayScriptRoutine(CancellationToken run)
    {
        Enum[] commands = [.. Commands.Select(static block => block.Command)];
        var isLeftOn = _worn.Except(commands).Any();
        _worn = commands;
        await base.PlayScriptRoutine(run);
        if (isLeftOn)
            await Say(DressingPieces_SoundKey.TakeOff);
        else if (!_knowsOneExtra && Commands.Where(block => block.Command.Equals(Extra)).DistinctBy(static block => block.Chosen).Count() > 1)
        {
            _knowsOneExtra = true;
            await Say(DressingPieces_SoundKey.OneExtra);
        }
    }

    /// <summary>They also come to rest when the child begins anew or paints again in the middle of a run.</summary>
    protected override async Task PlayCommandsRoutine(CancellationToken run)
    {
        try
        {
            await base.PlayCommandsRoutine(run);
        }
        finally
        {
            Act("idle");
        }
    }

    protected override void OnRetryButtonClick()
    {
        _worn = [];
        base.OnRetryButtonClick();
        foreach (var model in models)
            model.ResetModel();
    }

    protected void Act(string animation)
    {
        foreach (var model in models)
            model.Figure.State.Set(0, animation, loop: true);
    }

    private void Change(Outfit model, Enum chosen)
    {
        if (chosen is EPatternType pattern)
            model.SetPatternType(pattern);
        else if (chosen is EColorType color)
            model.SetColorType(color);
        else
            PutOn(model, chosen);
    }
}
