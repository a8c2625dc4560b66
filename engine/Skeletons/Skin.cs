namespace Tovana.Engine;

/// <summary>What the slots of a figure can carry: another skin, another look.</summary>
public sealed class Skin(string name)
{
    private readonly Dictionary<(string Slot, string Name), Attachment> _attachments = [];

    public string Name { get; } = name;

    public Skin Set(string slot, Attachment attachment)
    {
        _attachments[(slot, attachment.Name)] = attachment;
        return this;
    }

    public Attachment? Find(string slot, string name) => _attachments.GetValueOrDefault((slot, name));
}
