using System.Runtime.CompilerServices;

namespace Tovana.Stock;

/// <summary>
/// An instrument whose notes were recorded under its name. The recording is read when somebody plays, and kept as long as anybody does.
/// </summary>
internal sealed class Instrument([CallerMemberName] string name = "")
{
    private readonly Lazy<RecordedNote[]> _notes = new(() => RecordedNote.Of(name.ToLowerInvariant()));
    private readonly WeakReference<Player> _player = new(null!);

    public static string Folder { get; } = Path.Combine(Installed.Folder, "stock", "instruments");

    /// <summary>A drum has a few strokes without a pitch.</summary>
    public bool IsDrum => _notes.Value[0].Pitch == 0;

    /// <summary>Whether a note lasts as long as it is asked to, instead of ringing to its end.</summary>
    public bool Holds => _notes.Value[0].Release > 0;

    /// <summary>Somebody at this instrument. Whoever has many notes to play keeps him until the last one.</summary>
    public Player Player
    {
        get
        {
            lock (_player)
            {
                if (!_player.TryGetTarget(out var player))
                    _player.SetTarget(player = new Player(SoundFile.Read(Path.Combine(Folder, $"{name.ToLowerInvariant()}.ogg")), _notes.Value));
                return player;
            }
        }
    }

    /// <summary>One note of this frequency for about this many seconds.</summary>
    public float[] Play(float pitch, float seconds) => Player.Play(pitch, seconds);
}
