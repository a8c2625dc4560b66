using Tovana.Stock;

namespace Tovana.Common.Script.Manager.CommonUI.StageStateContent;

/// <summary>Shows how far the child has come in a lecture: a mark for each stage.</summary>
public class StageState : Component
{
    private const float LightSeconds = 0.5f, Height = 72, Margin = 22, Spacing = 6, FromTop = 58;

    private static readonly Color s_ground = Color.White.WithAlpha(0.9f);

    private CanvasGroup _group = null!;

    /// <summary>All marks ever needed, in the order of the stages; those beyond the lecture's last stage are switched off.</summary>
    public List<StepItem> stepItems { get; } = [];

    /// <summary>Makes this many marks, none of them lit.</summary>
    public virtual void Init(int stageCount)
    {
        while (stepItems.Count < stageCount)
            stepItems.Add(StepItem.Create(Node, $"Item{stepItems.Count + 1}", SignOf(stepItems.Count)));
        for (var i = 0; i < stepItems.Count; i++)
        {
            stepItems[i].ActiveItem(false, 0);
            stepItems[i].Node.IsSwitchedOn = i < stageCount;
        }
    }

    public void ActiveItem(int stageIndex)
    {
        if (Has(stageIndex))
            stepItems[stageIndex].ActiveItem(true, LightSeconds);
    }

    /// <summary>Lights this mark alone.</summary>
    public void ActiveSingleItem(int stageIndex)
    {
        Light(i => i == stageIndex);
        Has(stageIndex);
    }

    /// <summary>Lights all marks up to this one, and no other.</summary>
    public void ActiveItemUpToIndex(int stageIndex) => Light(i => i <= stageIndex);

    public Task Show(float duration)
    {
        Node.IsSwitchedOn = true;
        return FadeTo(1, duration).Finished(Lifetime.Token);
    }

    public Task Hide(float duration) => FadeTo(0, duration).OnComplete(() => Node.IsSwitchedOn = false).Finished(Lifetime.Token);

    /// <summary>What a stage's mark turns into.</summary>
    protected virtual Picture SignOf(int stageIndex) => Pictures.Get("star");

    protected override void OnCreate()
    {
        var ground = Node.Add<Image>(static image => (image.Color, image.CornerRadius, image.HasShadow, image.IsTarget) = (s_ground, Height / 2, true, false));
        ground.Place(new(0.5f, 1), new(0, -FromTop), new(Height));
        Node.Add<LineLayout>(static line => (line.Spacing, line.Padding, line.FitsWidth) = (Spacing, new(Margin, 0, Margin, 0), true));
        _group = Node.Add<CanvasGroup>(static group => (group.Alpha, group.BlocksPointers) = (0, false));
        Node.IsSwitchedOn = false;
    }

    /// <summary>A lecture may have more stages than marks: that is worth a line in the log, and no failure.</summary>
    private bool Has(int stageIndex)
    {
        if (stageIndex >= 0 && stageIndex < stepItems.Count)
            return true;
        FWDebug.LogWarning($"[StageState] ActiveItem Not Find Stage Index {stageIndex}");
        return false;
    }

    private void Light(Func<int, bool> isLit)
    {
        for (var i = 0; i < stepItems.Count; i++)
            if (stepItems[i].IsActiveItem != isLit(i))
                stepItems[i].ActiveItem(isLit(i), LightSeconds);
    }

    private Tween FadeTo(float alpha, float duration)
    {
        Game.Tweens.Kill(_group);
        return _group.FadeTo(alpha, duration);
    }
}
