namespace Tovana.Modules.Common.Krunet;

/// <summary>The right picture shows what to do, and then the friend does it. Until then there is nothing to be glad about.</summary>
public abstract class DeedQuiz : FriendQuiz
{
    private const float LookSeconds = 0.6f, FadeSeconds = 0.5f, HopSeconds = 0.3f;

    private static readonly Vector2 s_hop = new(0, 16);

    /// <summary>Whether the child has just touched <see cref="unwanted"/>, and not the wrong picture.</summary>
    private bool _isTouched;

    /// <summary>Whether the question is being asked, while the pictures still come; and whether the child has touched <see cref="wanted"/> since.</summary>
    private bool _isAsked, _isChosen;

    /// <summary>What it is about, where that is there already: a touch on it says the same as one on the right picture.</summary>
    public Node? wanted;

    /// <summary>The same for the wrong picture.</summary>
    public Node? unwanted;

    /// <summary>The key of what the friend says to whoever only touches <see cref="unwanted"/>, where that isn't yet what the wrong picture shows.</summary>
    public string replyToTouch = "";

    /// <summary>What is a good idea, too, but not yet: whoever touches it hears why, and the question again.</summary>
    public IReadOnlyList<(Node Thing, string Why)> notYet = [];

    protected override void Init()
    {
        base.Init();
        wanted?.Add<BaseClickItem>().Tapped += _ =>
        {
            if (IsEarly(wanted))
                _isChosen |= _isAsked;
            else
                Choose(isRight: true);
        };
        unwanted?.Add<BaseClickItem>().Tapped += _ =>
        {
            if (IsEarly(unwanted))
                return;
            _isTouched = true;
            Choose(isRight: false);
            _isTouched = false;
        };
        foreach (var (thing, why) in notYet)
            WhenTapped(thing, () => AskAgain(thing, why));
    }

    /// <summary>Whoever knows the answer with the question needn't touch it again when the pictures are there.</summary>
    public override void OpenTurn(string task)
    {
        base.OpenTurn(task);
        var isChosen = _isChosen;
        (_isAsked, _isChosen) = (false, false);
        if (isChosen)
            Choose(isRight: true);
    }

    protected override Task AskQuestion()
    {
        _isAsked = true;
        return base.AskQuestion();
    }

    /// <summary>Whether nothing can be chosen yet: what is touched then only hops.</summary>
    private bool IsEarly(Node touched)
    {
        if (Interact!.CanInteract || currentClickItem is not null)
            return false;
        touched.PunchPlace(s_hop, HopSeconds, swings: 1);
        SoundLoader.PlaySfxFromKey(AnswerEffect);
        return true;
    }

    /// <summary>The child does itself what the right picture shows, or the wrong one.</summary>
    protected void Choose(bool isRight) => QuizItemClickOn(new(), quizItemObjList.First(item => (item.index == answerIndex) == isRight));

    protected override string ReplyTo(ToldAnswer wrong) => _isTouched && replyToTouch.Length > 0 ? replyToTouch : base.ReplyTo(wrong);

    protected sealed override async Task Help(Node answer)
    {
        await Praise(answer);
        if (targetScale > 1)
            await Pause(LookSeconds);
        currentClickItem!.ObjActiveOn(false, FadeSeconds);
        blackBG?.FadeTo(0, FadeSeconds);
        await Act();
    }

    /// <summary>What the friend does.</summary>
    protected abstract Task Act();
}
