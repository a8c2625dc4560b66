namespace Tovana.Engine;

/// <summary>Shows the text of a key in the chosen language, in the text on the same node and to everybody who listens.</summary>
public sealed class LocalizedText : Component
{
    private IDisposable? _following;

    public string Key
    {
        get;
        set
        {
            field = value;
            if (_following is not null)
                Show();
        }
    } = "";

    public string Table { get; set; } = Locales.MainTable;

    /// <summary>The text, whenever it is shown anew.</summary>
    public SceneEvent<string> Changed { get; } = new();

    protected override void OnEnable() => _following = Game.Locales.Selected.Subscribe(_ => Show());

    protected override void OnDisable()
    {
        _following?.Dispose();
        _following = null;
    }

    private void Show()
    {
        var text = Game.Locales.Text(Key, Table);
        if (Node.Get<IText>() is { } shown)
            shown.Text = text;
        Changed.Raise(text);
    }
}
