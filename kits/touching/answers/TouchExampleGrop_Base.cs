namespace Tovana.Modules.Common.BrovanBase.DragAndTouch;

/// <summary>Pictures to choose from: they pop up one after the other, and when the child has found the right one, it grows and all fade away.</summary>
public class TouchExampleGrop_Base : Component, IKnowsNextMoves
{
    private const float PopSeconds = 0.5f, Stagger = 0.2f, SettleSeconds = 0.3f, AnswerSize = 1.2f, GrowSeconds = 0.4f, AnswerSeconds = 1, FadeSeconds = 0.5f;

    private int _question;

    /// <summary>Where the pictures stand, in their order.</summary>
    public Node[] ExampleRoot = [];

    /// <summary>The pictures, one for each place.</summary>
    public TouchUISet_Base[] ExampleEvent = [];

    /// <summary>Whether they are there and wait for an answer.</summary>
    public bool GetTouchGropViewCheck { get; private set; }

    private IEnumerable<TouchUISet_Base> Shown => ExampleEvent.Where(static item => item.Node.IsActive);

    /// <summary>Closes or opens all that are there.</summary>
    public void SetEventBlockState(bool state)
    {
        foreach (var item in Shown)
            item.SetEventBlock(state);
    }

    /// <summary>Hides all.</summary>
    public virtual void ScreenInit()
    {
        GetTouchGropViewCheck = false;
        for (var i = 0; i < ExampleEvent.Length; i++)
        {
            Place(i, isShown: false, scale: 1);
            ExampleEvent[i].SetEventBlock(true);
        }
    }

    /// <summary>Says what stands there next. Lectures give the pictures their looks.</summary>
    /// <param name="ImageNameGrop">What each of them shows; the other places stay empty.</param>
    /// <param name="AnswerImageName">The right one.</param>
    /// <param name="TouchAction">Told which one the child touches.</param>
    public virtual void SetStageData(IReadOnlyList<string> ImageNameGrop, string AnswerImageName, Action<Node>? TouchAction)
    {
        _question++;
        for (var i = 0; i < ExampleEvent.Length; i++)
        {
            var isUsed = i < ImageNameGrop.Count;
            Place(i, isUsed, scale: 0);
            ExampleEvent[i].SetTouchAction(TouchAction);
            ExampleEvent[i].ExampleAnswerState = isUsed && ImageNameGrop[i] == AnswerImageName;
        }
    }

    /// <summary>They pop up one after the other, and can be touched then.</summary>
    public virtual void ExampleViewAnimationStart(Action? EndAction)
    {
        GetTouchGropViewCheck = true;
        View(EndAction).Forget();
    }

    /// <summary>The right one grows, and all fade away. The lecture goes on meanwhile.</summary>
    public virtual void ExampleAnswerAnimationStart(Action? EndAction)
    {
        GetTouchGropViewCheck = false;
        Answer(EndAction).Forget();
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Shown.Where(static item => item.ExampleAnswerState && item.IsOpenFor(PointerTargetKind.Tap)).Select(static item => new Move.Tap(item.Node));

    private async Task View(Action? endAction)
    {
        foreach (var (item, root) in ExampleEvent.Zip(ExampleRoot))
        {
            if (!item.Node.IsActive)
                continue;
            Game.Tweens.Kill(item.Node);
            item.SetMovePos(root.Position);
            item.ResetMovePos();
            item.SetAlpha(1);
            item.Node.PopUp(PopSeconds);
            await Wait.Seconds(Stagger, Lifetime.Token);
        }
        await Wait.Seconds(SettleSeconds, Lifetime.Token);
        SetEventBlockState(false);
        endAction?.Invoke();
    }

    private async Task Answer(Action? endAction)
    {
        var question = _question;
        foreach (var item in ExampleEvent)
        {
            item.SetEventBlock(true);
            item.Node.LocalScale = Vector3.One;
            if (item.ExampleAnswerState)
                item.Node.ScaleTo(AnswerSize, GrowSeconds);
        }
        endAction?.Invoke();
        await Wait.Seconds(AnswerSeconds, Lifetime.Token);
        // The next question may stand there already, in the same pictures.
        if (question != _question)
            return;
        foreach (var item in ExampleEvent)
            item.SetAlphaAni(0, FadeSeconds);
    }

    private void Place(int index, bool isShown, float scale)
    {
        var item = ExampleEvent[index];
        Game.Tweens.Kill(item.Node);
        item.Node.IsSwitchedOn = ExampleRoot[index].IsSwitchedOn = isShown;
        item.Node.LocalScale = new(scale);
        item.SetAlpha(1);
    }
}
