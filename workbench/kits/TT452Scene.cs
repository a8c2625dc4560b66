namespace Tovana.SchoolDebug.Kits;

public sealed class TT452Scene : KitScene
{
    private const string Folder = "tried", Copy = "tried again";

    public override string Title => "Files, folders and letters";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces => [("SoundUtils and FileUtil", ShowFiles), ("EmailUtility", ShowLetter)];

    private static void ShowFiles(KitStage stage)
    {
        var files = stage.Game.Files;
        stage.Text = "Makes two sound files in the app's folder, lists and copies them.";
        stage.Button("make", () =>
        {
            Directory.CreateDirectory(files.PathOf($"{Folder}/more"));
            foreach (var name in new[] { "one", "more/two" })
                using (var sound = new WavWriter(files.PathOf($"{Folder}/{name}.wav"), channels: 1))
                    sound.Write(new float[SoundClip.StandardRate]);
        });
        stage.Button("list", () =>
        {
            var found = new Dictionary<string, string>();
            Directory.CreateDirectory(files.PathOf(Folder));
            SoundUtils.CollectSoundFilePath(files.DataFolder, found);
            stage.Text = string.Join('\n', found.Values.Prepend($"{found.Count} sound files"));
        });
        stage.Button("copy", () =>
        {
            files.DeleteFolder(Copy);
            Directory.CreateDirectory(files.PathOf(Folder));
            FileUtil.CopyDirectory(Folder, Copy, recursive: true);
        });
        stage.Button("remove", () =>
        {
            files.DeleteFolder(Folder);
            files.DeleteFolder(Copy);
        });
    }

    private static void ShowLetter(KitStage stage)
    {
        var to = stage.Board.TextField(Palette.Violet, "somebody@school.example").Place(Corner.Middle, size: new(700, 88));
        stage.Text = "To whom? The letter opens in this computer's mail program.";
        stage.Button("begin a letter", () => EmailUtility.SendEmail(to.Text, "Hello from Tovana", "What I have noticed:\n"));
    }
}
