namespace Tovana.Modules.Common.Krunet;

/// <summary>The right picture shows what to do, and then the friend does it. Until then there is nothing to be glad about.</summary>
public abstract class DeedQuiz : FriendQuiz
{
    private const float LookSeconds = 0.6f, FadeSeconds = 0.5f;

    /// <summary>What is there to touch, too, but is no answer: whoever touches it hears why, if there is a reason, and the question again.</summary>
    public IReadOnlyList<(Node Thing, string Why)> notYet = [];

    protected override void Init()
    {
        base.Init();
        foreach (var (thing, why) in notYet)
            WhenTapped(thing, () => AskAgain(thing, why));
    }

    protected sealed override async Task Help(Node answer)
    {
        foreach (var (thing, _) in notYet)
            thing.Get<ClickableObject>()!.Enabled = false;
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
