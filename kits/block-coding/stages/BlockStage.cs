using Tovana.Common.Utils.Lecture;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>
/// The child builds with blocks. A block with a choice opens its panel by itself when it comes into a script for the first time. How scripts
/// begin is for the derived stages to say.
/// </summary>
public abstract class BlockStage : StageBase, IKnowsNextMoves, IShowsOnCard
{
    protected const float PanelSeconds = 0.5f;

    private const float PanelDelay = 0.1f;

    public ICodingController codingController = null!;
    public PlavoCodingUIPanel codingUIPanel = null!;

    /// <summary>Where a block goes up in smoke.</summary>
    public PlavoParticleComponentPool? blockDestroyParticlePool;

    /// <summary>The panel of each command with a choice.</summary>
    public Dictionary<Enum, PlavoCommandBlockSelectPanel> commandBlockSelectPanelDict = [];

    /// <summary>Whether the hand shows what to do, to a child who has never seen such blocks. All others see what there is to choose from.</summary>
    public bool showsHand;

    private bool _isSilent, _wasDestroyHeard;

    /// <summary>
    /// Lays blocks into the script, or into the first empty slots, that the child can't take. Its choices it can change, and what it lays
    /// into frames it can take out again. When a script fails, they stay. They also belong into <see cref="PlavoCodingStage.answer"/>.
    /// </summary>
    public void Give(params IReadOnlyList<ScriptStep> steps) => codingController.Give(steps);

    /// <summary>Lays blocks into the script that the child may take out again, as if it had laid them itself.</summary>
    public void GiveLoose(params IReadOnlyList<ScriptStep> steps)
    {
        PlavoCommandBlock[] before = [.. codingController.RootBlock.AllBlocks];
        Give(steps);
        foreach (var block in codingController.RootBlock.AllBlocks.Except(before))
            block.IsGiven = false;
    }

    /// <summary>A step with what is chosen for it, and with what lies in its frame. The blocks must be there already.</summary>
    public ScriptStep Step(Enum command, Enum choice, params IReadOnlyList<ScriptStep> inside)
    {
        var names = codingController.BlockPanel.kinds.First(kind => kind.Command.Equals(command)).Names;
        return ScriptStep.Of(command, names.Index().First(name => name.Item.Equals(choice)).Index, inside);
    }

    /// <summary>Which block is the right one, or which choice, the child finds out by itself.</summary>
    protected override IEnumerable<Node> Choices => showsHand ? []
        : commandBlockSelectPanelDict.Values.FirstOrDefault(static panel => panel.Block is not null) is { } open ? open.buttons.Select(static button => button.Node)
        : NextMoves().FirstOrDefault() is Move.Drag ? codingController.BlockPanel.Samples.Select(static block => block.Node) : [];

    public abstract IEnumerable<Move> NextMoves();

    /// <summary>Where open choices lie over what a move begins with, they are closed first: what is chosen there is chosen once more.</summary>
    internal Move Uncover(Move move) => move.Held is { } thing && commandBlockSelectPanelDict.Values.FirstOrDefault(panel => panel.Covers(thing)) is { } open
        ? new Move.Tap(open.buttons[open.Block!.SelectedNumber].Node) : move;

    IEnumerable<Node> IShowsOnCard.NotOnCard => [codingUIPanel.Node];

    /// <summary>All else is there when the blocks come.</summary>
    bool IShowsOnCard.IsWorthShowing => codingUIPanel.CurShowState != PlavoCodingUIPanel.EShowState.Hide;

    /// <summary>Whether blocks that lie in a script go up in smoke, too, and not only those that the child throws away.</summary>
    protected virtual bool SmokesWhenCleared => true;

    /// <summary>Whether a block with a choice opens it whenever it is laid, and not only the first time.</summary>
    protected virtual bool AsksEachTime => false;

    /// <summary>Whether that is seen after a failure, too. Then one hears it as soon as they tremble.</summary>
    protected virtual bool SmokesAfterFailure => false;

    /// <summary>How long the panel comes, and goes in the end.</summary>
    protected virtual float PanelSlideSeconds => PanelSeconds;

    protected override void OnCreate()
    {
        codingController.OnBlockCreate += OnBlockCreate;
        codingController.OnBlockDestroy += OnBlockDestroy;
        codingController.OnBlockAddToScript += OnBlockAddToScript;
        codingController.OnBlockRemoveFromScript += OnBlockRemoveFromScript;
        foreach (var panel in commandBlockSelectPanelDict.Values)
            panel.Chosen += _ => OnBlockChoice();
    }

    /// <summary>Brings the panel with the blocks.</summary>
    protected virtual async Task ShowPanel()
    {
        SoundLoader.PlayFromKey(Coding_SoundKey.c0262_03_whoosh01);
        await codingUIPanel.SetShowStateWidthTween(PlavoCodingUIPanel.EShowState.Show, PanelSlideSeconds).Finished(Visit);
    }

    /// <summary>The blocks go.</summary>
    protected virtual void HidePanel() => codingUIPanel.SetShowStateWidthTween(PlavoCodingUIPanel.EShowState.Hide, PanelSlideSeconds);

    /// <summary>Something has come into a script, or out of it.</summary>
    protected virtual void OnScriptChange() { }

    protected virtual void OnBlockCreate(PlavoCommandBlock block)
    {
        // It lies in the script from the beginning.
        if (block.IsGiven)
            OnScriptChange();
        if (block is not ISelectableCommandBlock choice)
            return;
        if (!commandBlockSelectPanelDict.TryGetValue(block.Command, out var panel))
        {
            // There is nothing to choose.
            choice.ClickArea.Enabled = false;
            return;
        }
        choice.ClickArea.ClickPredicate += (pointer, _) => !pointer.IsDragging && block is { ParentBlock: not null, IsHeldBack: false } && Interact is { CanInteractAndNotInteracting: true };
        choice.ClickArea.OnClick += (_, _) =>
        {
            Interact!.ClickInteraction();
            SoundLoader.PlayFromKey(Coding_SoundKey.OptionBlockClick);
            panel.Show(choice);
        };
        if (choice.ClickArea is NumberArea number)
            number.TouchedInPalette += TellWhereToChoose;
        if (!block.IsGiven)
            codingController.OnBlockAddToScript += ShowChoices;

        void ShowChoices(PlavoCommandBlock added)
        {
            if (added != block)
                return;
            if (!AsksEachTime)
                codingController.OnBlockAddToScript -= ShowChoices;
            DelayCallUtils.DelayCall(PanelDelay, () =>
            {
                // The script may run already.
                if (!block.IsAlive || block.ParentBlock is null || Interact is not { CanInteract: true })
                    return;
                // Quick hands have laid two blocks by then.
                foreach (var other in commandBlockSelectPanelDict.Values.Where(other => other != panel))
                    other.Hide();
                panel.Show(choice);
            }).AddTo(disposer);
        }
    }

    protected virtual void OnBlockAddToScript(PlavoCommandBlock block)
    {
        SoundLoader.PlayFromKey(Coding_SoundKey.BlockPlacedInSlot);
        OnScriptChange();
    }

    protected virtual void OnBlockRemoveFromScript(PlavoCommandBlock block) => OnScriptChange();

    /// <summary>The child has chosen something for a block.</summary>
    protected virtual void OnBlockChoice() => SoundLoader.PlayFromKey(Coding_SoundKey.BlockPlacedInSlot);

    protected virtual void OnBlockDestroy(PlavoCommandBlock block)
    {
        if (Interact is { CanInteract: true } && IsLaidElsewhere(block))
            AskAgainIfQuiet();
        if ((_isSilent && !SmokesAfterFailure) || (!SmokesWhenCleared && block.ParentBlock is not null) || blockDestroyParticlePool is not { } pool)
            return;
        pool.PlayParticle(block.Node.Position);
        // Many blocks go with one sound.
        if (_isSilent || _wasDestroyHeard)
            return;
        _wasDestroyHeard = true;
        SoundLoader.PlayFromKey(Coding_SoundKey.BlockDisappear);
        DelayCallUtils.NextEndOfFrame().Subscribe(_ => _wasDestroyHeard = false).AddTo(this);
    }

    /// <summary>Whoever touches the number of a frame in the palette wants to choose it already. Where a frame lies in the script, that one may be meant.</summary>
    private void TellWhereToChoose()
    {
        if (Interact is { CanInteractAndNotInteracting: true } && !codingController.RootBlock.AllBlocks.Any(static block => block is PlavoRepeatCommandBlock))
            SoundLoader.PlayFromKeyIfNonePlaying(Coding_SoundKey.NumberLater);
    }

    /// <summary>Whether the child has brought it from the palette to something in the picture, as if the block itself were meant for that.</summary>
    private bool IsLaidElsewhere(PlavoCommandBlock block) =>
        block is { IsTakenOut: false, ParentBlock: null } && codingUIPanel.board?.Node.ExGetSeenArea()?.Contains(block.Node.Position.AsVector2()) == false;

    /// <summary>Some blocks tremble, and go away. Those that were given stay, with what was chosen for them at first.</summary>
    protected async Task DestroyCommandBlocks(IReadOnlyList<PlavoCommandBlock> blocks)
    {
        if (blocks.Count == 0)
            return;
        PlavoCommandBlock[] own = [.. blocks.Where(static block => !block.IsGiven)];
        if (own.Length > 0)
            SoundLoader.PlaySfxFromKey(Coding_SoundKey.BlockDisappear);
        _isSilent = true;
        try
        {
            await Task.WhenAll(own.Select(block => CodingTweenUtils.DoShakeBlockPosition(block.Node).Finished(Visit)));
            Visit.ThrowIfCancellationRequested();
            codingController.DestroyBlocks(blocks);
        }
        finally
        {
            _isSilent = false;
        }
    }
}
