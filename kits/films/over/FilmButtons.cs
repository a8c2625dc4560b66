namespace Tovana.Modules.Common.BrovanBase;

/// <summary>
/// Buttons that lie side by side. <c>await buttons.Press(task, Visit, next, end)</c> is a turn of its own, and gives the one that the child has pressed.
/// </summary>
public sealed class FilmButtons : Component
{
    /// <summary>What is heard when one is pressed.</summary>
    public string sound = Mission_SoundKey.c0262_01_waterpop;

    /// <param name="task">The key of the line that asks for it. Whoever waits hears it again.</param>
    /// <param name="offered">What can be pressed. Hand and robot take the first one.</param>
    public Task<Node> Press(string task, CancellationToken token, params IReadOnlyList<Node> offered) => Press(task, isNew: false, token, offered);

    /// <param name="isNew">Whether the hand shows the first one at once, though the child has pressed others before.</param>
    public Task<Node> Press(string task, bool isNew, CancellationToken token, params IReadOnlyList<Node> offered) =>
        Offer(stage => stage.Choose(offered, task, token), isNew);

    /// <summary>The same where the first one leads on, and the others may be pressed as often as one likes: the hand shows whoever waits that one.</summary>
    public Task<Node> GoOn(string task, CancellationToken token, params IReadOnlyList<Node> offered) =>
        Offer(stage => stage.Explore(offered, task, token), isNew: false);

    private async Task<Node> Offer(Func<StageBase, Task<Node>> offer, bool isNew)
    {
        var stage = Node.FindAbove<StageBase>()!;
        var press = offer(stage);
        if (isNew)
            stage.ShowStep();
        var pressed = await press;
        SoundLoader.PlaySfxFromKey(sound);
        return pressed;
    }
}
