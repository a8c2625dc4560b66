namespace Tovana.Modules.Common.Trovik;

/// <summary>Shows other parts of a figure as long as it plays some of its animations, whatever these show themselves.</summary>
public sealed class Trovik_AttachmentForceSetter : Component
{
    public List<CustomAttachment> customAttachments = [];

    protected override void OnLateUpdate()
    {
        var figure = Node.Get<ISkeletonView>()!;
        var now = figure.State.Current()?.Name;
        foreach (var (_, slot, attachment) in customAttachments.Where(own => own.animationName == now))
            figure.Skeleton.SetAttachment(slot, attachment);
    }

    public readonly record struct CustomAttachment(string animationName, string slotName, string attachmentName);
}
