/*
 * Keeps one building of the city in sight and hands each change of the light to the single
 * projection that all of them share. ShowBuilding keeps the index, the visible node and the
 * outline of the light in step, so a change of building goes through it. Init needs at least one
 * building in the list.
 */
namespace Tovana.Contents.Coding.C0665;

/// <summary>The city by night. What the child has painted shines on one of its buildings.</summary>
public sealed class C0665_CodingPhase : PlavoCodingPaint_CodingPhase
{
    private const float TurnSeconds = 2, FlowSeconds = 2, ShineSeconds = 2, GrowSeconds = 1;

    public float minScale = 0.55f, maxScale = 1.45f;

    public IReadOnlyList<C0665_Building> buildings = [];

    /// <summary>What shines on the building.</summary>
    public Projection glowImage = null!;

    private int _currentBuildingIndex;

    public IReadOnlyList<C0665_Building> Buildings => buildings;

    /// <summary>What is shown of the painting.</summary>
    public EPatternType CurrentPatternType { get; private set; }

    public override void Init(PlavoCodingPaint_CodingStage stage)
    {
        base.Init(stage);
        ShowBuilding(0);
    }

    public void ChangePattern(EPatternType type)
    {
        CurrentPatternType = type;
        // With no texture for this type the light stays as it is. A repeated pattern lies a
        // quarter of its width to the right.
        if (codingPaintShareData.patternTextureManager.GetPatternTexture(type) is { } pattern)
            glowImage.Show(pattern, type == EPatternType.Repeat ? 0.25f : 0);
    }

    public void RotateBuildingPattern(bool clockwise) => glowImage.Turn(clockwise, TurnSeconds);

    public void FlowBuildingPatternUV() => glowImage.Flow(FlowSeconds);

    public void ChangeSizeBuilding(float amount) => glowImage.Grow(amount, minScale, maxScale, GrowSeconds);

    public void ShinePattern() => glowImage.Shine(ShineSeconds);

    /// <summary>The same light on the next building.</summary>
    public void ChangeNextBuilding()
    {
        ShowBuilding((_currentBuildingIndex + 1) % buildings.Count);
        buildings[_currentBuildingIndex].Node.PopUp(from: 0.8f);
    }

    public void SetActiveBuildingLight(bool active)
    {
        // The hidden buildings are switched, too, so the next one comes into sight with its
        // windows already right.
        foreach (var building in buildings)
            building.SetActiveLightObj(active);
    }

    /// <summary>As it was when the first light fell on it.</summary>
    public void OnReset()
    {
        // This comes first because it stops what moves the pattern; afterwards it would also stop
        // the pop-up that ChangePattern begins.
        glowImage.Straighten();
        if (CurrentPatternType != EPatternType.None)
            ChangePattern(EPatternType.Center);
    }

    private void ShowBuilding(int index)
    {
        _currentBuildingIndex = index;
        foreach (var (i, building) in buildings.Index())
            building.Node.IsSwitchedOn = i == index;
        glowImage.Front = buildings[index].Front;
    }
}
