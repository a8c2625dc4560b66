/*
 * Streams float samples into a 16-bit WAV file whose length isn't known until the end. The
 * constructor writes a header with a sound length of zero, which reserves its 44 bytes; Write
 * appends packed samples and counts their bytes; Dispose goes back and writes the header again
 * with the final count. Until then the header says that there is no sound.
 */
using System.Buffers.Binary;

namespace Tovana.Engine;

/// <summary>Writes sound into a WAV file of 16 bits, piece by piece: add <see cref="Write"/> to <see cref="Mixer.Heard"/> to record a run.</summary>
public sealed class WavWriter : IDisposable
{
    private const int HeaderLength = 44;
    private const int SampleLength = 2;

    private readonly Stream _stream;
    private readonly int _channels;
    private readonly int _rate;
    private int _length;

    public WavWriter(string path, int channels = 2, int rate = SoundClip.StandardRate) : this(File.Create(path), channels, rate) { }

    /// <summary>Writes into this stream, which must be able to seek, and closes it at the end.</summary>
    public WavWriter(Stream stream, int channels, int rate)
    {
        (_stream, _channels, _rate) = (stream, channels, rate);
        WriteHeader();
    }

    public void Write(ReadOnlySpan<float> samples)
    {
        Span<byte> bytes = stackalloc byte[2048];
        while (!samples.IsEmpty)
        {
            // The buffer takes 1024 samples, so 2500 go out as 1024, 1024 and 452.
            var count = Math.Min(samples.Length, bytes.Length / SampleLength);
            for (var i = 0; i < count; i++)
                BinaryPrimitives.WriteInt16LittleEndian(bytes[(i * SampleLength)..], PackedSound.Pack(samples[i]));
            _stream.Write(bytes[..(count * SampleLength)]);
            _length += count * SampleLength;
            samples = samples[count..];
        }
    }

    public void Dispose()
    {
        // The header has the same size both times, so the second one covers only the first and
        // leaves the samples alone.
        _stream.Position = 0;
        WriteHeader();
        _stream.Dispose();
    }

    private void WriteHeader()
    {
        Span<byte> header = stackalloc byte[HeaderLength];
        "RIFF"u8.CopyTo(header);
        // This length leaves out the first 8 bytes of the file: 1000 bytes of samples give 36 +
        // 1000 = 1036.
        BinaryPrimitives.WriteInt32LittleEndian(header[4..], HeaderLength - 8 + _length);
        "WAVEfmt "u8.CopyTo(header[8..]);
        BinaryPrimitives.WriteInt32LittleEndian(header[16..], 16);
        BinaryPrimitives.WriteInt16LittleEndian(header[20..], 1);
        BinaryPrimitives.WriteInt16LittleEndian(header[22..], (short)_channels);
        BinaryPrimitives.WriteInt32LittleEndian(header[24..], _rate);
        BinaryPrimitives.WriteInt32LittleEndian(header[28..], _rate * _channels * SampleLength);
        BinaryPrimitives.WriteInt16LittleEndian(header[32..], (short)(_channels * SampleLength));
        BinaryPrimitives.WriteInt16LittleEndian(header[34..], 8 * SampleLength);
        "data"u8.CopyTo(header[36..]);
        BinaryPrimitives.WriteInt32LittleEndian(header[40..], _length);
        _stream.Write(header);
    }
}
