namespace Tovana.Engine;

/// <summary>What the slots of a figure can carry: another skin, another look.</summary>
public class Skin(string name)
{
    private readonly Dictionary<(string Slot, string Name), Attachment> _attachments = [];

    public string Name { get; } = name;

    public Skin Set(string slot, Attachment attachment)
    {
        _attachments[(slot, attachment.Name)] = attachment;
        return this;
    }

    /// <summary>All that this skin has for a slot.</summary>
    public IEnumerable<Attachment> In(string slot) => _attachments.Where(one => one.Key.Slot == slot).Select(static one => one.Value);

    public Attachment? Find(string slot, string name) => _attachments.GetValueOrDefault((slot, name));
}
