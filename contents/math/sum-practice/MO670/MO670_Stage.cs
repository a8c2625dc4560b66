namespace Tovana.Contents.Math.MO670.Scripts;

/// <summary>Three numbers are too many at once: first two of them are put together, and then the third.</summary>
public abstract class MO670_Stage : TrovikStageBase, IShowsOnCard
{
    /// <summary>So large numbers get that are told of.</summary>
    protected const float Swelling = 1.1f;

    public MO670_Sum sum = null!;
    public MO670_Notation row = null!, column = null!;
    public MO670_Things things = null!;
    public MO670_Bimo bimo = null!;

    /// <summary>Tells what lies on the table, and at last what came of it.</summary>
    public string story = "", ending = "";

    Node IShowsOnCard.OnCard => things.Node;

    IEnumerable<Node> IShowsOnCard.WithIt => [row.Node];

    protected override string TouchedKey => MO670_SoundKey.mn618_cutobject_1;

    protected override float SecondsToCover => 0;

    /// <summary>Says a line while the same numbers swell in both notations, one after the other.</summary>
    protected async Task ExplainBoth(string soundKey, params int[] boxes)
    {
        var seconds = SoundLoader.PlayFromKey(soundKey);
        foreach (var i in boxes)
        {
            row.Boxes[i].Node.Pulse(Swelling, 1);
            column.Boxes[i].Node.Pulse(Swelling, 1);
            await Pause(seconds / boxes.Length);
        }
    }

    /// <summary>Bimo tells it, and goes down again when it has been asked.</summary>
    protected async Task Introduce()
    {
        await bimo.Show();
        await Tell();
        await bimo.Hide();
    }

    /// <summary>The story, while the numbers that it tells of swell, and what it asks.</summary>
    protected async Task Tell()
    {
        await ExplainBoth(story, 0, 1, 2);
        await ExplainBoth(sum.Question, 0, 1, 2, 4);
    }

    /// <summary>The number behind a question mark is found, and rings.</summary>
    /// <param name="question">What is asked before the child is told where to touch, while these numbers swell.</param>
    protected async Task FindNumber(string question, IReadOnlyList<Node> about, params IReadOnlyList<NumberBox> boxes)
    {
        await Find(question, about, MO670_SoundKey.kr_mo670_bi_04, boxes);
        await Say(MO670_SoundKey.mn607_07_marimba);
    }

    /// <summary>The same where it is being asked for already.</summary>
    protected async Task FindNumber(params IReadOnlyList<NumberBox> boxes)
    {
        await Find("", boxes);
        await Say(MO670_SoundKey.mn607_07_marimba);
    }
}
