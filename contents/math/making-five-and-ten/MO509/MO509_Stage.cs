namespace Tovana.Contents.Math.MO509.Script;

/// <summary>Six ants, who are two groups at first or in the end. The child taps the number that is asked for.</summary>
public abstract class MO509_Stage : AntStage
{
    protected const float OneAfterTheOther = 0.45f;

    public MO509_Colony colony = null!;

    /// <summary>How many ants belong to the left group.</summary>
    public int left;

    public Node leftNum = null!, rightNum = null!;

    /// <summary>The keys of what is said before the task, and of the sum.</summary>
    public string opening = "", sum = "";

    protected override IEnumerable<SkeletonRenderer> Ants => colony.ants;

    /// <summary>The sum is told, and all ants are glad.</summary>
    protected async Task Celebrate(string praise, params Node[] numbers)
    {
        await Pause(0.4f);
        await Explain(sum, numbers);
        foreach (var place in colony.upperSilhouettes.Concat(colony.middleSilhouettes).Where(static place => place.IsActive))
            place.ExFadeActive(false, 0.5f);
        foreach (var ant in colony.ants)
            ant.State.Set(0, "clear", loop: true);
        await Say(praise);
        CompleteStage();
    }
}
