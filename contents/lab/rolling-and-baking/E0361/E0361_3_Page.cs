namespace Tovana.Contents.Exp.E0361;

/// <summary>A page of the recipe. The wind blows pieces out of it, and when the child has put them back, the picture comes to life.</summary>
public sealed class E0361_3_Page : UlviPuzzleQnAStage
{
    private const float TurnSeconds = 0.25f, WholeSeconds = 0.5f;

    /// <summary>Who reads it aloud, and whose book it is.</summary>
    public SkeletonRenderer biAnim = null!, brad = null!;

    public RecipeStep step = null!;

    /// <summary>The step as it is seen at last, when something in it moves.</summary>
    public Node resultAnim = null!, moving = null!;

    /// <summary>Light behind the piece that the child has in hand.</summary>
    public Node selectMark = null!;

    /// <summary>Flies when the picture is whole.</summary>
    public ParticleSystem clearEffect = null!;

    public E0361_3_Page() => noReactionGuideInterval = Hesitation.Short;

    protected override bool KeepsMistakes => false;

    protected override void OnCreate()
    {
        base.OnCreate();
        selectMark.IsSwitchedOn = false;
        foreach (var piece in interactionObjects)
        {
            piece.OnBeginDragEvent += (_, _) => Light(piece.Node);
            piece.OnDragEvent += (_, _) => Light(piece.Node);
            piece.OnEndDragEvent += (_, _) => selectMark.IsSwitchedOn = false;
        }
        resultAnim.IsSwitchedOn = false;
    }

    private void Light(Node piece)
    {
        selectMark.IsSwitchedOn = true;
        selectMark.Position = piece.ExGetSeenMiddle();
    }

    protected override Task PostProcessBegin() => Pause(TurnSeconds);

    protected override void OnSmokeAnimation()
    {
        SoundLoader.PlaySfxFromKey(E0361_SoundKey.Wind);
        biAnim.State.PlayOnce("surprise");
    }

    protected override void OnInteractionObjectVisible() => SoundLoader.PlaySfxFromKey(E0361_SoundKey.waterpop);

    protected override void OnComplete(Node answerObject, Node questionObject, bool all) => SoundLoader.PlaySfxFromKey(E0361_SoundKey.join);

    protected override void OnCompleteBlockMoved() => biAnim.State.PlayOnce("correct");

    protected override void OnWrong(Node go)
    {
        SoundLoader.PlaySfxFromKey(GapAt(go) is null ? E0361_SoundKey.down : E0361_SoundKey.blockfail);
        SoundLoader.PlayFromKey(WayHome(go));
        biAnim.State.PlayOnce("wrong");
    }

    protected override async Task OnCompleteAllBlockMoved()
    {
        SoundLoader.PlaySfxFromKey(E0361_SoundKey.smalldown);
        clearEffect.PlayOnce();
        await Pause(WholeSeconds);
        resultAnim.IsSwitchedOn = true;
        step.Move(moving);
        brad.State.PlayOnce("clap");
        biAnim.State.PlayOnce("talk");
        await Say(step.Line);
    }
}
