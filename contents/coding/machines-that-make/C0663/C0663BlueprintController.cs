namespace Tovana.Contents.Coding.C0663;

/// <summary>The plan beside the house. When something goes wrong, it shows which floor to look at.</summary>
public sealed class C0663BlueprintController : Component
{
    /// <summary>A mark for each floor, from the ground up.</summary>
    public IReadOnlyList<SpriteRenderer> incorrectMarks = [];

    public void HideIncorrectEffect()
    {
        foreach (var mark in incorrectMarks)
            mark.Node.IsSwitchedOn = false;
    }

    protected override void OnCreate() => HideIncorrectEffect();
}
