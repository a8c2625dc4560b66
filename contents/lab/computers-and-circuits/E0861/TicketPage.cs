namespace Tovana.Contents.Exp.E0861.Scripts;

/// <summary>A page of the ticket machine: things to choose from, of which one is marked, and the button to the next page.</summary>
public sealed class TicketPage : Component
{
    private readonly HashSet<int> _known = [];

    /// <summary>What can be chosen, and the button that comes with the first choice.</summary>
    public IReadOnlyList<Node> choices = [];
    public Node next = null!;

    /// <summary>The key of what the machine asks, and what it says of a choice when it hears it for the first time.</summary>
    public string question = "";
    public IReadOnlyList<string> remarks = [];

    /// <summary>Lies around each choice, and is only seen at the one that counts.</summary>
    public IReadOnlyList<Node> marks = [];

    /// <summary>The number of the choice that counts, or -1.</summary>
    public int Chosen { get; private set; } = -1;

    /// <summary>Marks a choice, and says its remark when it is new.</summary>
    public void Choose(int number)
    {
        if (Chosen < 0 && next is { IsSwitchedOn: false })
            Exp_TweenAni.ObjectShowTween(next);
        Chosen = number;
        foreach (var (i, mark) in marks.Index())
            mark.IsSwitchedOn = i == number;
        choices[number].Pulse();
        if (_known.Add(number) && number < remarks.Count)
            SoundLoader.PlayFromKey(remarks[number]);
    }

    protected override void OnCreate()
    {
        next.IsSwitchedOn = false;
        foreach (var mark in marks)
            mark.IsSwitchedOn = false;
    }
}
