namespace Tovana.Modules.Common.Fennik.Arithmetic;

/// <summary>The story before a game: somebody arrives while it is told.</summary>
public class FennikArithmeticIntro : Component
{
    /// <summary>Who arrives.</summary>
    public SkeletonRenderer anim = null!;

    /// <summary>Where it stops.</summary>
    public Vector2 goal;

    /// <summary>What it speaks of, in a bubble that pops up with the first words.</summary>
    public Node? talkAnim;

    /// <summary>Told while it walks, and when it is there.</summary>
    public string firstNarration = "", secondNarration = "";

    public virtual async Task GameStart()
    {
        var seconds = SoundLoader.PlayFromKey(firstNarration);
        anim.State.Set(0, "Walk", loop: true);
        anim.Node.MoveLocalTo(goal, seconds).Ease(Ease.Linear).OnComplete(() => anim.State.Set(0, "Idle", loop: true));
        await Pause(seconds);
        anim.State.Set(0, "Talk", loop: true);
        await Say(secondNarration);
    }

    protected override void OnCreate() => talkAnim?.IsSwitchedOn = false;

    protected Task Say(string line) => SoundLoader.Say(line, Lifetime.Token);

    protected Task Pause(float seconds) => Wait.Seconds(seconds, Lifetime.Token);
}
