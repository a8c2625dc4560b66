namespace Tovana.Contents.Math.MO514.Scripts;

/// <summary>A castle in the sea. Its fish are seen when the gate is open.</summary>
public sealed class Castle : ClickableObject
{
    private const float PulseSize = 1.1f, PulseSeconds = 0.5f, OpenSeconds = 0.4f;

    /// <summary>The wings of the gate, each held by its hinge.</summary>
    public Node[] gate = [];

    /// <summary>Shines around the gate that wants to be touched.</summary>
    public SpriteRenderer growImage = null!;

    /// <summary>How many live there: on the wall, and on the flag.</summary>
    public Node numImage = null!, flagObj = null!;

    public List<Fish> fishList = [];

    private Tween? _pulse;

    /// <summary>Opens the gate: all fish are at home.</summary>
    public void ActiveFish()
    {
        foreach (var wing in gate)
            wing.ScaleTo(new Vector3(0, 1, 1), OpenSeconds).Ease(Ease.InQuad);
        fishList.ForEach(static fish => fish.Appear());
    }

    public void ClearFishEvent() => fishList.ForEach(static fish => fish.Celebrate());

    /// <summary>Swells and shines as long as it shall be touched.</summary>
    public void ScaleEvent(bool showGuideOn)
    {
        _pulse?.Kill();
        Node.LocalScale = Vector3.One;
        growImage.Enabled = showGuideOn;
        _pulse = showGuideOn ? Node.ScaleTo(PulseSize, PulseSeconds).BackAndForth() : null;
    }

    public void NumImageAppear() => Appear(numImage);

    public void FlagImageAppear() => Appear(flagObj);

    protected override void OnCreate()
    {
        growImage.Enabled = flagObj.IsSwitchedOn = false;
        fishList.ForEach(static fish => fish.Node.IsSwitchedOn = false);
    }

    private static void Appear(Node thing) => thing.PopUp(1, 0.7f).Ease(Ease.OutElastic);
}
