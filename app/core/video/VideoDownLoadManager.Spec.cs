namespace Tovana.Common.Script.Manager;

/// <content>The quality of videos.</content>
public sealed partial class VideoDownLoadManager
{
    public enum EVideoSpec
    {
        Normal,
        LowEnd,
    }

    public VideoSpecOptionManager.EVideoSpecOption CurrentVideoSpecOption => _videoSpecOptionManager.CurrentSpecOption;

    public EVideoSpec _GetVideoSpecForDevice() => _videoSpecOptionManager.GetCurrentVideoSpec();

    /// <summary>Goes on to the next choice and asks the server for its list; the result tells when that is there.</summary>
    public Subject<Unit> ChangeVideoSpecOption()
    {
        var done = new Subject<Unit>();
        _videoSpecOptionManager.NextSpecOption();
        Ask().Forget();
        return done;

        async Task Ask()
        {
            await RequestRemoteVideoList();
            done.OnNext(Unit.Default);
        }
    }

    /// <summary>Chooses the quality: by what the computer can do, or as somebody wants it.</summary>
    public sealed class VideoSpecOptionManager
    {
        private const int SmallMemoryMegabytes = 2048, SmallScreen = 1920;

        private static readonly string[] s_lowEndDeviceNameKeywords = ["P11"];

        private readonly EVideoSpecOption[] _options = [EVideoSpecOption.ByDevice, EVideoSpecOption.Normal, EVideoSpecOption.LowEnd];
        private int _currentSpecIndex;

        public enum EVideoSpecOption
        {
            ByDevice,
            Normal,
            LowEnd,
        }

        public static IReadOnlyList<string> LowEndDeviceNameKeywords => s_lowEndDeviceNameKeywords;

        public EVideoSpecOption CurrentSpecOption => _options[_currentSpecIndex];

        public static bool IsLowEndDevice()
        {
            var device = Game.Current.Device;
            return Array.Exists(s_lowEndDeviceNameKeywords, word => device.Name.Contains(word, StringComparison.Ordinal))
                || device.MemoryMegabytes < SmallMemoryMegabytes
                || MathF.Max(device.Resolution.X, device.Resolution.Y) < SmallScreen;
        }

        public EVideoSpecOption NextSpecOption()
        {
            _currentSpecIndex = (_currentSpecIndex + 1) % _options.Length;
            return CurrentSpecOption;
        }

        public EVideoSpec GetCurrentVideoSpec() =>
            CurrentSpecOption == EVideoSpecOption.LowEnd || (CurrentSpecOption == EVideoSpecOption.ByDevice && IsLowEndDevice()) ? EVideoSpec.LowEnd : EVideoSpec.Normal;
    }
}
