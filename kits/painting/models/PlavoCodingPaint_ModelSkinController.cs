namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>Dresses a figure in clothes that were painted.</summary>
public sealed class PlavoCodingPaint_ModelSkinController : Component
{
    /// <summary>The parts of all clothes, by their names.</summary>
    public Dictionary<string, CustomAttachmentInfo[]> clothesSkinInfos = [];

    /// <summary>Parts of the body that look other than those it was born with, by their slots. They stay when the clothes change.</summary>
    public Dictionary<string, IReadOnlyList<Attachment>> bodyParts = [];

    /// <summary>Puts clothes on, and takes off all others. An unknown name changes nothing.</summary>
    public void SetCustomClothes(string clothes)
    {
        if (!clothesSkinInfos.TryGetValue(clothes, out var parts))
            return;
        var skeleton = Node.Get<ISkeletonView>()!.Skeleton;
        var skin = new Skin(clothes);
        foreach (var (slot, looks) in bodyParts)
            foreach (var look in looks)
                skin.Set(slot, look);
        foreach (var part in parts)
            part.AddTo(skin, skeleton.Data);
        skeleton.SetSkin(skin);
        foreach (var slot in clothesSkinInfos.Values.SelectMany(static all => all).Select(static part => part.Slot).Distinct())
            skeleton.SetAttachment(slot, parts.FirstOrDefault(part => part.Slot == slot)?.Attachment.Name);
    }

    protected override void OnDestroy()
    {
        foreach (var part in clothesSkinInfos.Values.SelectMany(static all => all))
            part.Dispose();
    }
}
