namespace Tovana.Contents.Logic.Joining;

/// <summary>
/// Two parts lie apart, and the child finds what they make together. They join on whatever is tapped, so that one sees whether it is right.
/// </summary>
public abstract class JoiningStage : VaskStageBase<ShareData>, IShowsOnCard
{
    private const float FlySeconds = 0.6f, JoinSeconds = 0.45f, BackSeconds = 0.6f, StillSeconds = 0.3f, SeenSeconds = 0.3f, PartSeconds = 1, Near = 1, Nudged = 0.4f, NudgeSeconds = 0.4f;

    private ParticleSystem _sparkle = null!;
    private (Vector3 Place, Vector3 Size) _home;
    private BoxCollider _grip = null!;
    private bool _isNudged;

    public TwoParts parts = null!;

    /// <summary>What is said when the parts have come, as the question, about a wrong answer, and at the end.</summary>
    public string hi = "", look = "", fail = "", smile = "";

    Node? IShowsOnCard.OnCard => parts.Node;

    protected abstract JoiningSounds Sounds { get; }

    /// <summary>The key of what is said to whoever touches the parts; without it the question, where that can't mean them.</summary>
    protected virtual string WhereTo => "";

    /// <summary>Whether the parts join on a wrong answer, too, so that all see why.</summary>
    protected virtual bool TriesAll => true;

    /// <summary>The answers come together.</summary>
    protected override float ChoicesApart => 0;

    protected override float RestSeconds => 0.5f;

    /// <summary>The parts themselves are no answer, however large they are: whoever brings a picture to them has chosen that.</summary>
    protected override IEnumerable<Node> Choices => choices;

    /// <summary>How long the parts slide together when they show at first that they can.</summary>
    protected virtual float ShowSeconds => 0.5f;

    /// <summary>The answers stand side by side; the first form is right, and stands at the place that is named.</summary>
    /// <param name="line">The middle of what they stand on.</param>
    public void LayOut(IReadOnlyList<JoinedForm> forms, Vector2 line, float apart)
    {
        var spots = Arrange.Row(forms.Count, apart);
        choices = [.. forms.Zip(spots, (form, spot) => Node.Picture(form.ToCard(), line + spot + new Vector2(0, JoinedForm.CardSize / 2), JoinedForm.CardSize, order: 40).Node)];
        answers = [choices[0]];
        useShuffle = true;
    }

    protected override void OnCreate()
    {
        putsBack = true;
        base.OnCreate();
        _sparkle = Node.Effect(Particles.Stars);
        // Not the parts are touched, but what they fit. Whoever takes them all the same hears it, and sees what there is to choose from.
        _grip = parts.Node.Area(parts.Form.Whole.Bounds.Size + (2 * Vector2.Abs(parts.Form.Way)));
        parts.Node.Add<ClickableObject>().Listen(() => Interact is { CanInteractAndNotInteracting: true } && !_isNudged, finger =>
        {
            // Whoever pulls them has pushed them already.
            if (finger.IsTap)
                Nudge().Forget();
        });
        parts.Node.Add<DragEventObject>(pull =>
        {
            pull.BeginDragPredicate += (_, _) => Interact is { CanInteractAndNotInteracting: true };
            pull.OnBeginDragEvent += (_, _) => Nudge().Forget();
            pull.OnEndDragEvent += (finger, _) => TryAt(finger);
        });
    }

    protected sealed override async Task Appear()
    {
        await Come();
        _home = (parts.Node.LocalPosition, parts.Node.LocalScale);
        // At first all lies there already while the parts show what they can.
        if (IsFirstStage)
        {
            await ShowAnswers();
            await Demonstrate();
        }
        Ask();
        if (!IsFirstStage)
            await ShowAnswers();
    }

    protected sealed override async Task Wrong(Node choice)
    {
        if (TriesAll)
        {
            SoundLoader.PlaySfxFromKey(Sounds.Chosen);
            await JoinOn(choice);
            parts.Node.SayNo().Then(GoHome);
        }
        Refuse(choice);
        // One sees first that it doesn't stay.
        await Pause(BackSeconds);
    }

    protected sealed override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Chosen);
        Accept(choice);
        await JoinOn(choice);
        SoundLoader.PlaySfxFromKey(Sounds.Right);
        _sparkle.PlayOnce(parts.Node.Position);
        await Celebrate(choice);
    }

    /// <summary>The parts come, and somebody greets.</summary>
    protected abstract Task Come();

    protected virtual Task ShowAnswers()
    {
        SoundLoader.PlaySfxFromKey(Sounds.Answer);
        return ShowChoices("");
    }

    protected virtual void Ask() => BeginTask(look);

    /// <summary>Answers the touch of the right choice, where the parts don't fly there.</summary>
    protected virtual void Accept(Node choice) { }

    /// <summary>All see what the parts have become.</summary>
    protected abstract Task Celebrate(Node choice);

    /// <summary>It sparkles once more, where the whole is then.</summary>
    protected void Sparkle(Vector3 at) => _sparkle.PlayOnce(at);

    /// <summary>Somebody says why it was wrong.</summary>
    protected virtual Task Regret(string reason) => Say(reason);

    private void Refuse(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        choice.SayNo();
        // Nobody has to wait until that is said to its end.
        Regret(reasons.GetValueOrDefault(choice, fail)).Forget();
    }

    /// <summary>Where the parts join, and how large they are there.</summary>
    protected virtual (Vector3 Place, float Size) FitOf(Node choice) => (choice.Position, JoinedForm.OnCard);

    /// <summary>At first the parts show that they can slide together.</summary>
    protected virtual async Task Demonstrate()
    {
        var joining = parts.Slide(0, ShowSeconds, Ease.InBack);
        await Pause(ShowSeconds - JoinSeconds);
        SoundLoader.PlaySfxFromKey(Sounds.Join);
        await joining;
        await Pause(SeenSeconds);
        SoundLoader.PlaySfxFromKey(Sounds.Part);
        await parts.Slide(1, PartSeconds, Ease.InOutQuad);
    }

    /// <summary>Whoever pushes the parts sees that they want to come together, and then where one finds what they make.</summary>
    private async Task Nudge()
    {
        _isNudged = true;
        Interact!.ClickInteraction();
        SoundLoader.PlaySfxFromKey(Sounds.Join);
        await parts.Slide(Nudged, NudgeSeconds, Ease.OutQuad);
        await parts.Slide(1, NudgeSeconds, Ease.InOutQuad);
        _isNudged = false;
        if (Interact is { CanInteractAndNotInteracting: true })
            ShowStep(token => Task.WhenAll(WhereTo.Length > 0 ? Say(WhereTo) : RepeatTask(token), ShowWay(token)));
    }

    /// <summary>Whoever carries a part to an answer has chosen that answer.</summary>
    private void TryAt(PointerEvent finger)
    {
        if (Interact is { CanInteractAndNotInteracting: true } && Game.Input.Events?.NodeAt(finger.Position)?.FindAbove<ClickableObject>() is { } touched && choices.Contains(touched.Node))
            touched.OnPointerClick(finger);
    }

    private void GoHome()
    {
        parts.Node.MoveLocalTo(_home.Place, BackSeconds).OnComplete(() => _grip.Enabled = true);
        parts.Node.ScaleTo(_home.Size, BackSeconds);
        parts.Slide(1, BackSeconds, Ease.InOutQuad).Forget();
    }

    private async Task JoinOn(Node choice)
    {
        // What lies below them can be touched.
        _grip.Enabled = false;
        // They may still be on their way home from the last one.
        Game.Tweens.Kill(parts.Node);
        var (place, size) = FitOf(choice);
        if (Vector3.Distance(parts.Node.Position, place) > Near)
        {
            SoundLoader.PlaySfxFromKey(Sounds.Fly);
            parts.Node.ScaleTo(size, FlySeconds);
            await parts.Node.MoveTo(place, FlySeconds).Finished(Visit);
        }
        else
        {
            // They needn't fly to where they are.
            await Pause(StillSeconds);
        }
        SoundLoader.PlaySfxFromKey(Sounds.Join);
        await parts.Slide(0, JoinSeconds, Ease.InBack);
        await Pause(SeenSeconds);
    }
}
